import { reveal } from '../../gameform/level/moves';
import { WorkTool } from '../../gameform/tools/work-tool';

/** Its cotton shows what it has taken off. */
export class Swab extends WorkTool {
  protected override accompany(isNear: boolean): void {
    super.accompany(isNear);
    const soil = this.node.need('look/zangmianqian');
    if (isNear && !soil.active) reveal(soil, 0.4);
  }
}

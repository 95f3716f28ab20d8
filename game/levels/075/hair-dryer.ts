import type { Step } from '../../gameform/course/step';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap75 } from './map';

/** Near her, it makes her hair fly. */
export class HairDryer extends WorkTool<levelMap75> {
  protected override work(step: Step): void {
    const { map } = this;
    if (this.goals.some((head) => this.meets(head, this.rules.near)))
      map.blow(this.node.worldPosition.x > map.roleNode.worldPosition.x ? -1 : 1);
    super.work(step);
  }
}

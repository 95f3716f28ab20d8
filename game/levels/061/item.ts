import type { TouchEvent } from '../../../engine';
import { pointInPolygon } from '../../core/common/geometry';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap61 } from './map';
import { snailOutline } from './places';

/** Inside the ear it must not wake the snail. */
export class level61Item extends WorkTool<levelMap61> {
  override onItemMove(event: TouchEvent): void {
    const { cochleaNode } = this.map;
    if (cochleaNode.awake && !this.isEarly && pointInPolygon(cochleaNode.toLocal(this.workPoint), snailOutline)) {
      this.map.wakeSnail();
      this.err();
    } else super.onItemMove(event);
  }
}

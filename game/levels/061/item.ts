import type { TouchEvent } from '../../../engine';
import { pointInPolygon } from '../../core/common/geometry';
import type { Step } from '../../gameform/course/step';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap61 } from './map';
import { snailOutline } from './places';

/** Inside the ear it must not wake the snail. What it has done last it may do again, until another tool wipes. */
export class level61Item extends WorkTool {
  override onItemMove(event: TouchEvent): void {
    const { cochleaNode } = this.map;
    if (cochleaNode.awake && pointInPolygon(cochleaNode.toLocal(this.workPoint), snailOutline)) {
      this.map.wakeSnail();
      this.err();
    } else super.onItemMove(event);
  }

  override get map(): levelMap61 {
    return this.levelMap as levelMap61;
  }

  override get steps(): readonly Step[] {
    return this.map.toolId === this.node.name ? [] : super.steps;
  }

  protected override work(step: Step): void {
    this.map.toolId = this.node.name;
    super.work(step);
  }
}

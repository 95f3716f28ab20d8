import type { TouchEvent } from '../../../engine';
import type { Step } from '../../gameform/course/step';
import { callOut } from '../../gameform/items/feedback';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap30 } from './map';
import { vanish } from '../../gameform/level/moves';

/** Works on the side of the head that one sees. */
export class SideTool extends WorkTool<levelMap30> {
  /** Where this side is done, she has to be turned first. */
  protected override get isNext(): boolean {
    return super.isNext && !this.map.wantsTurning;
  }

  override get due(): readonly Step[] {
    return super.due.filter((step) => this.map.parts.of(step).some(({ opacity }) => opacity > 0));
  }
}

/** Has to be dipped into the bowl first, and a finger over the bowl will do; its dye lasts. */
export class BrushTool extends SideTool {
  override onItemMove(event: TouchEvent): void {
    const logo = this.node.need('logo');
    const { bowlNode, roleNode } = this.map;
    if (!logo.active && bowlNode.active && (this.meets(bowlNode, [0.5, 0.5]) || bowlNode.holds(event.location))) {
      logo.active = true;
      vanish(bowlNode);
    } else if (!logo.active && this.meets(roleNode, [0, 0.4]) && this.isTimely()) callOut(bowlNode);
    if (logo.active) super.onItemMove(event);
  }
}

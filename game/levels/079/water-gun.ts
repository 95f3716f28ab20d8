import type { Node, TouchEvent } from '../../../engine';
import type { Step } from '../../gameform/course/step';
import { twist } from '../../gameform/items/feedback';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap79 } from './map';

/** While the tap is shut nothing comes out of it: it washes nothing, and can't be wrong. */
export class WaterGun extends WorkTool<levelMap79> {
  override get due(): readonly Step[] {
    return this.map.hasWater ? super.due : [];
  }

  /** The ring around the tap is the level's own: it is there before somebody takes the gun. */
  protected override get goals(): readonly Node[] {
    return this.map.hasWater ? super.goals : [];
  }

  protected override get isNext(): boolean {
    return this.map.hasWater && super.isNext;
  }

  override onTouchStart(event: TouchEvent): void {
    const { row } = this;
    if (!this.map.hasWater) this.row = {};
    super.onTouchStart(event);
    this.row = row;
  }

  override onItemMove(event: TouchEvent): void {
    if (this.map.hasWater) super.onItemMove(event);
  }

  override onHoming(): void {
    super.onHoming();
    if (!this.map.hasWater) twist(this.map.tap.need('handle'));
  }
}

import type { Node, TouchEvent } from '../../../engine';
import type { Step } from '../../gameform/course/step';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap133 } from './map';

/** A basket of eggs: they are brought one by one, as many as the customer wants, or the cook. */
export class Eggs extends WorkTool<levelMap133> {
  /** The one in the hand has not been cracked yet. */
  private isWhole = false;

  override onTouchStart(event: TouchEvent): void {
    const wasHeld = this.isHeld;
    super.onTouchStart(event);
    if (wasHeld || !this.isHeld) return;
    this.isWhole = true;
    this.map.makeRoom();
  }

  protected override rest(): void {
    super.rest();
    this.map.bringSpreader();
  }

  /** One or ten: they all go to the same place. */
  protected override get goals(): readonly Node[] {
    return super.goals.slice(0, 1);
  }

  protected override get isNext(): boolean {
    return super.isNext && (this.map.wantsEggs || !this.map.hasEgg);
  }

  protected override work(step: Step): void {
    if (!this.isWhole) return;
    const left = this.unfinished(step).length;
    super.work(step);
    this.isWhole = this.unfinished(step).length === left;
  }

  protected override judge(step: Step): void {
    if (this.isWhole) super.judge(step);
  }
}

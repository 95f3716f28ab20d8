import type { Node, TouchEvent } from '../../../engine';
import { land } from './feedback';
import { levelItem } from './level-item';
import { Pourer } from './pourer';

/** A bottle, a jar with a `Pourer`: held over what it fills it pours by itself, and goes home. */
export abstract class PourerItem extends levelItem {
  private isHeld = false;

  /** What it can fill, and is held over. */
  protected abstract get vessel(): Node | null;

  /** What comes to light in there while it pours; null when nothing may be poured now. */
  protected abstract begin(vessel: Node): Node | null;

  protected poured(): void {}

  override onTouchStart(event: TouchEvent): void {
    if (this.isFrozen || this.pourer.isPouring) return;
    this.isHeld = true;
    super.onTouchStart(event);
  }

  override onTouchMove(event: TouchEvent): void {
    if (!this.isHeld || this.isFrozen) return;
    super.onTouchMove(event);
    const { vessel } = this;
    if (!vessel) return;
    this.onTouchEnd(event);
    const liquid = this.begin(vessel);
    if (liquid) this.pourer.pour(liquid, () => this.poured());
  }

  /** Pouring begins and ends at home: only its look is still on the way there. */
  override onTouchEnd(event?: TouchEvent): void {
    if (!this.isHeld) return;
    this.isHeld = false;
    land(this.node, () => {
      super.onTouchEnd(event);
      this.node.position = this.initPos;
    });
  }

  override onCountDownOver(): void {
    this.node.stopActions();
    this.pourer.stop();
    if (this.isHeld) super.onCountDownOver();
    this.isHeld = false;
  }

  protected get pourer(): Pourer {
    return this.getComponent(Pourer)!;
  }
}

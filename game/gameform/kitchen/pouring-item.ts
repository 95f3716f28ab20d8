import type { Node, Point, TouchEvent } from '../../../engine';
import { follow } from '../items/feedback';
import type { levelMap } from '../level/level-map';
import { levelToolItem } from '../tools/level-tool-item';

/**
 * Something that is brought to a bowl or a cup and does the rest by itself: it pours, pumps or squeezes, and goes home.
 * Meanwhile it heeds no finger, and one that lets go too early doesn't cut it short.
 */
export abstract class PouringItem<Level extends levelMap = levelMap> extends levelToolItem<Level> {
  isPouring = false;

  override onTouchStart(event: TouchEvent): void {
    if (!this.isPouring) super.onTouchStart(event);
  }

  override onTouchMove(event: TouchEvent): void {
    if (!this.isPouring) super.onTouchMove(event);
  }

  override onTouchEnd(event?: TouchEvent): void {
    if (!this.isPouring) super.onTouchEnd(event);
  }

  override takeBack(): void {
    if (!this.isPouring) super.takeBack();
  }

  override onCountDownOver(): void {
    if (this.isPouring) {
      this.node.stopActions();
      this.unschedule(this.end);
      this.isPouring = false;
      this.stopFlow();
    }
    super.onCountDownOver();
  }

  /** Stands beside the middle of a place for so many seconds. */
  protected pourAt(place: Node, { x, y }: Point, seconds: number): void {
    const { node } = this;
    const middle = node.parent!.toLocal(place.worldPosition);
    this.isPouring = true;
    follow(node, () => (node.position = { x: middle.x + x, y: middle.y + y }));
    this.scheduleOnce(this.end, seconds);
  }

  /** Nothing comes out any more: it is empty, or the level has ended. */
  protected stopFlow(): void {}

  /** All of it is where it belongs. */
  protected poured(): void {}

  protected readonly end = (): void => {
    this.isPouring = false;
    this.stopFlow();
    this.poured();
    this.onTouchEnd();
  };
}

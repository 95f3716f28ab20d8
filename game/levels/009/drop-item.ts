import { by, clock, to, type Point, type TouchEvent } from '../../../engine';
import { appear } from '../../gameform/items/appear';
import { refuse } from '../../gameform/items/feedback';
import { boxesOverlap } from '../../gameform/items/geometry';
import type { ItemData } from '../../gameform/items/item-data';
import { levelDropItem } from '../../gameform/items/level-drop-item';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';

/** A tap is short, and stays where it is: a quick throw is none. */
const TAP = { milliseconds: 150, way: 24 };
const WOBBLE = [5, -10, 10, -10, 10, -5].map((angle) => by(0.1, { angle }));
const LID_OFF = { angle: -50, x: -100, y: -130 };
const LID_SECONDS = 0.2;
/** Time to take in the bill. */
const SHOCK_SECONDS = 1.5;

/** An ice cream that nobody can afford: a second tap opens it. It is sent back, but only when all else is done. */
export class level9DropItem extends levelDropItem {
  mClickTime = 0;
  mClickCount = 0;
  private touchedAt: Point = { x: 0, y: 0 };

  override onEnable(): void {
    super.onEnable();
    this.mClickCount = 0;
  }

  /** Once it has been moved it lies among the other things. */
  override setData(data: ItemData): void {
    super.setData(data);
    this.parentNode = this.levelMap!.showItemNode;
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.mClickTime = clock.now();
    this.touchedAt = event.location;
  }

  override onTouchEnd(event?: TouchEvent): void {
    if (this.mIsDrop || this.isFrozen) return;
    super.onTouchEnd(event);
    if (!this.mIsDrop && event && this.isTap(event.location)) this.onTap();
  }

  /** Until all else is done it lies well where it is: nobody is to be reminded of it. */
  override get isCounted(): boolean {
    return !this.isDue;
  }

  override onHoming(): void {
    const { node, bin } = this;
    if (this.isDue) super.onHoming();
    else if (bin && boxesOverlap(node, bin)) {
      refuse(bin);
      node.position = this.takenFrom;
    }
  }

  private get isDue(): boolean {
    const { itemNumCur, itemNumTotal } = this.levelMap!;
    return itemNumCur >= itemNumTotal - 1;
  }

  private isTap({ x, y }: Point): boolean {
    const { touchedAt, mClickTime } = this;
    return clock.now() - mClickTime <= TAP.milliseconds && Math.hypot(x - touchedAt.x, y - touchedAt.y) < TAP.way;
  }

  private onTap(): void {
    const { node } = this;
    this.mClickCount += 1;
    node.stopActions();
    node.angle = this.initAngle;
    if (this.mClickCount > 1) {
      this.open();
      return;
    }
    node.run(...WOBBLE);
    // It stays, for the next tap costs that much, however late it comes.
    appear(node.need('price'));
  }

  private open(): void {
    this.mIsDrop = true;
    this.isPutOver = true;
    this.levelMap!.endOffers();
    Lite.audio?.playAudio('开始营业');
    Lite.ui.showToast('-160元，恭喜你打开雪糕刺客！', 2);
    this.node.child('盖子')!.run(to(LID_SECONDS, LID_OFF));
    this.scheduleOnce(() => events.send(FrameworkEvent.ERROR_GAME_OVER, undefined), LID_SECONDS + SHOCK_SECONDS);
  }
}

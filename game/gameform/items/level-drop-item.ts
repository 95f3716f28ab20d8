import { by, call, screen, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { levelItem } from './level-item';
import { bringIntoReach } from './reach';

const SLIDE_SECONDS = 0.25;

/** A thing to be thrown away: let go at an edge of the screen, it slides out and is gone. */
export class levelDropItem extends levelItem {
  mIsDrop = false;

  override onEnable(): void {
    super.onEnable();
    this.mIsDrop = false;
  }

  override onTouchStart(event: TouchEvent): void {
    if (!this.mIsDrop) super.onTouchStart(event);
  }

  override onTouchEnd(event?: TouchEvent): void {
    if (this.mIsDrop) return;
    super.onTouchEnd(event);
    if (this.isFrozen) return;
    this.onIsDrop();
    if (!this.mIsDrop) bringIntoReach(this.node, this.levelMap!.view);
  }

  /** Right, left, top, bottom: the first edge that it reaches. The way out is just long enough to hide it. */
  onIsDrop(): void {
    const { x, y } = this.node.worldPosition;
    const w = this.node.width * Lite.myGame.view_scale;
    const h = this.node.height * Lite.myGame.view_scale;
    if (x + w / 2 >= screen.width) this.onDrop({ x: w - (x + w / 2 - screen.width) });
    else if (x - w / 2 <= 0) this.onDrop({ x: -(w - (w / 2 - x)) });
    else if (y + h / 2 >= screen.height) this.onDrop({ y: h - (y + h / 2 - screen.height) });
    else if (y - h / 2 <= 0) this.onDrop({ y: -(h - (h / 2 - y)) });
  }

  onDrop(way: { x?: number; y?: number }): void {
    if (this.mIsDrop) return;
    this.mIsDrop = true;
    const leave = () => {
      this.node.active = false;
      this.count(true);
    };
    // Measured on screen, moved in a view that may be smaller.
    const scale = Lite.myGame.view_scale;
    this.node.run(by(SLIDE_SECONDS, { x: (way.x ?? 0) / scale, y: (way.y ?? 0) / scale }), call(leave));
  }
}

import { call, hide, screen, to, type TouchEvent } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { hop } from '../../gameform/items/feedback';
import { levelItem } from '../../gameform/items/level-item';

const CALL = { every: 1.6, height: 14 };

/** The vein: it is pulled out lengthwise, until it is off the screen. Let go before, it waits there. */
export class level50Item4 extends levelItem {
  private mIsDrop = false;
  private isHeld = false;

  override start(): void {
    this.schedule(() => {
      if (!this.mIsDrop && !this.isHeld) hop(this.node, CALL.height);
    }, CALL.every);
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.mIsDrop || this.isFrozen) return;
    super.onTouchStart(event);
    this.node.scale = 1;
    const { x, y } = this.node.worldPosition;
    this.grip = { x: event.location.x - x, y: event.location.y - y };
    this.isHeld = true;
    loop(this.node, '去虾线');
  }

  override onTouchMove({ location }: TouchEvent): void {
    if (this.mIsDrop || this.isFrozen) return;
    const { node } = this;
    node.y = node.parent!.toLocal({ x: location.x, y: location.y - this.grip.y }).y;
    const { scale } = node.parent!;
    const edge = screen.height / 2 / scale;
    if (Math.abs(node.y) + node.height / 4 < edge) return;
    this.mIsDrop = true;
    hush(this.node);
    node.run(
      to(0.6, { y: Math.sign(node.y) * (edge + node.height) }),
      call(() => this.count(true)),
      hide,
    );
  }

  override onTouchEnd(event?: TouchEvent): void {
    this.isHeld = false;
    hush(this.node);
    if (!this.mIsDrop) super.onTouchEnd(event);
  }
}

import { call, hide, screen, to, type TouchEvent } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { hop } from '../../gameform/items/feedback';
import { levelItem } from '../../gameform/items/level-item';

const CALL = { every: 1.6, height: 14 };

/** So much of it has to be out before the rest follows, in shares of its length. */
const OUT = 0.7;

/** The vein: it is pulled out lengthwise. Let go before the most of it is out, it waits there. */
export class level50Item4 extends levelItem {
  private mIsDrop = false;
  private isHeld = false;
  private lay = 0;

  override start(): void {
    this.lay = this.node.y;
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
    const way = node.y - this.lay;
    if (Math.abs(way) < node.height * OUT) return;
    const edge = screen.height / 2 / node.parent!.scale;
    this.mIsDrop = true;
    node.run(
      to(1, { y: Math.sign(way) * (edge + node.height) }),
      call(() => {
        hush(node);
        this.count(true);
      }),
      hide,
    );
  }

  override onTouchEnd(event?: TouchEvent): void {
    this.isHeld = false;
    if (this.mIsDrop) return;
    hush(this.node);
    super.onTouchEnd(event);
  }
}

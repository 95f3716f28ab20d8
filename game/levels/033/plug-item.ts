import { backOut, call, to, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { refuse } from '../../gameform/items/feedback';
import { plugItemNode } from '../../gameform/items/plug';
import type { levelMap33 } from './map';

const OUT = { way: 75, seconds: 0.3 };
/** Moved less than that, it was only tapped. */
const TAPPED = 40;

/** The fridge's plug, tucked away behind it until everything is stored: a tap pulls it out, and so does a pull. */
export class level33PlugItem extends plugItemNode<levelMap33> {
  state: 'tucked' | 'coming' | 'free' = 'tucked';

  private tuckedAt: number | null = null;

  override onTouchStart(event: TouchEvent): void {
    if (this.state === 'tucked' && !this.isFrozen && this.map.isMeetConditions()) {
      this.state = 'free';
      this.tuckedAt = this.node.x;
    }
    super.onTouchStart(event);
  }

  override onTouchEnd(event?: TouchEvent): void {
    if (this.state === 'tucked') {
      refuse(this.node);
      this.map.remind();
      return;
    }
    super.onTouchEnd(event);
    const { tuckedAt } = this;
    this.tuckedAt = null;
    if (tuckedAt !== null && !this.isPutOver && Math.abs(this.node.x - tuckedAt) < TAPPED) this.pullOut(tuckedAt);
  }

  protected override get isFixed(): boolean {
    return this.state !== 'free' || super.isFixed;
  }

  protected override isReady(): boolean {
    return this.map.isMeetConditions();
  }

  protected override pluggedIn(): void {
    this.count(true);
  }

  private pullOut(from: number): void {
    this.state = 'coming';
    Lite.audio?.playAudio('滑动的音效');
    this.node.run(
      to(OUT.seconds, { x: from - OUT.way }, backOut),
      call(() => (this.state = 'free')),
    );
  }
}

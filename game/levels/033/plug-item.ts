import { backOut, call, to, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { plugItemNode } from '../../gameform/items/plug';
import type { levelMap33 } from './map';

const OUT = { way: 75, seconds: 0.3 };

/** The fridge's plug, tucked away behind it until everything is stored: a tap pulls it out. */
export class level33PlugItem extends plugItemNode {
  state: 'tucked' | 'coming' | 'free' = 'tucked';

  override onTouchEnd(event?: TouchEvent): void {
    if (this.state === 'tucked') this.pullOut();
    else super.onTouchEnd(event);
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

  private get map(): levelMap33 {
    return this.levelMap as levelMap33;
  }

  private pullOut(): void {
    if (this.isFrozen || !this.map.isMeetConditions()) return;
    this.state = 'coming';
    Lite.audio?.playAudio('滑动的音效');
    this.node.run(
      to(OUT.seconds, { x: this.node.x - OUT.way }, backOut),
      call(() => (this.state = 'free')),
    );
  }
}

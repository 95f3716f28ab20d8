import { call, to } from '../../../engine';
import { Cover } from '../../gameform/items/cover';
import { Lite } from '../../core/lite';
import type { levelMap22 } from './map';

/** Seen from its edge, an open door is a line. */
const OPEN = 0.04;
const SECONDS = 0.5;

/** A glass door: its button, or a tap on it, opens and shuts it. It keeps things out only once it has closed. */
export class GlassDoor extends Cover {
  /** Told to be shut, though it may still swing. */
  isShut = true;

  override onLoad(): void {
    this.node.events.on('touchend', this.turn, this);
  }

  turn(): void {
    if (Lite.myGame.isLevelOver) return;
    const { node } = this;
    Lite.audio?.playAudio('拖动音效');
    this.isShut = !this.isShut;
    this.isOpen = true;
    (Lite.myGame.currentLevelMap as levelMap22).showPower();
    node.stopActions();
    node.run(
      to(SECONDS, { scaleX: this.isShut ? 1 : OPEN }),
      call(() => (this.isOpen = !this.isShut)),
    );
  }
}

import { clock, Component } from '../../../engine';
import { Lite } from '../../core/lite';
import { hop } from '../../gameform/items/feedback';

const PAUSE = 1000;

/** Lives beside the puddle, and has nothing to do with all this. */
export class Frog extends Component {
  private last = 0;

  override onLoad(): void {
    this.node.events.on('touchstart', this.leap, this);
  }

  private leap(): void {
    const now = clock.now();
    if (now - this.last < PAUSE) return;
    this.last = now;
    Lite.audio?.playAudio('冲');
    hop(this.node, 90);
  }
}

import { touches, type Node, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { VideoWindow } from '../../core/windows/video-window';

/** A finger that was in the middle of something is not yet an answer. */
const SURPRISE = 0.4;

const stop = (event: TouchEvent): void => event.stopPropagation();

/** A window that comes over a level by itself, while the player is busy. */
export abstract class Offer<Data extends object = object> extends VideoWindow<Data> {
  view!: Node;

  override onShow(): void {
    touches.interrupt();
    // That was all that was missing.
    if (Lite.myGame.isLevelOver) this.scheduleOnce(() => this.hide());
    this.view.events.on('touchpass', stop, this);
    this.scheduleOnce(this.listen, SURPRISE);
  }

  private readonly listen = (): void => this.view.events.off('touchpass', stop, this);
}

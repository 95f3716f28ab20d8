import type { Node } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { PopUp } from '../../core/windows/pop-up';

/** Welcomes a returning player, once, and leads to the new levels. */
export class newLevelWindow extends PopUp {
  view!: Node;
  btnVideo!: Node;

  protected presses() {
    return [
      [this.btnClose, this.onClose],
      [this.btnVideo, this.onGo],
    ] as const;
  }

  onGo(): void {
    events.send(FrameworkEvent.TO_NEWLEVEL);
    this.onClose();
  }

  onClose(): void {
    this.hide(true);
  }
}

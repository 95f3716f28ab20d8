import type { Node } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { popIn } from '../../core/windows/pop-in';
import { WindowEntity } from '../../core/windows/window-entity';

/** Welcomes a returning player, once, and leads to the new levels. */
export class newLevelWindow extends WindowEntity {
  view!: Node;
  btnVideo!: Node;

  protected presses() {
    return [
      [this.btnClose, this.onClose],
      [this.btnVideo, this.onGo],
    ] as const;
  }

  override onShow(): void {
    popIn(this.view);
  }

  onGo(): void {
    events.send(FrameworkEvent.TO_NEWLEVEL);
    this.onClose();
  }

  onClose(): void {
    this.hide(true);
  }
}

import type { Node } from '../../../engine';
import { events } from '../../script/event/events';
import { FrameworkEvent } from '../../script/event/framework-event';
import { popIn } from '../../script/windows/pop-in';
import { WindowEntity } from '../../script/windows/window-entity';

/** Welcomes a returning player, once, and leads to the new levels. */
export class newLevelWindow extends WindowEntity {
  view!: Node;
  btnVideo!: Node;

  protected presses() {
    return [[this.btnClose, this.onClose], [this.btnVideo, this.onGo]] as const;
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

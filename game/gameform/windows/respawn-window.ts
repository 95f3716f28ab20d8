import type { Node } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { watchVideo } from '../../core/video';
import { PopUp } from '../../core/windows/pop-up';

/** Too many wrong actions: a video lets the level go on, closing loses it. */
export class respawnWindow extends PopUp<{ closeCb?: () => void }> {
  btnVideo!: Node;

  protected presses() {
    return [
      [this.btnClose, this.onClose],
      [this.btnVideo, this.onVideo],
    ] as const;
  }

  onVideo(): void {
    watchVideo(() => {
      events.send(FrameworkEvent.ADD_COUNTDOWN_TIME, 0);
      this.hide();
    });
  }

  onClose(): void {
    this.LogicData?.closeCb?.();
    this.hide();
  }
}

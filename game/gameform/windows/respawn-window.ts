import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { watchVideo } from '../../core/video';
import { Offer } from './offer';

/** Too many wrong actions: a video lets the level go on, closing loses it. */
export class respawnWindow extends Offer<{ closeCb?: () => void }> {
  onVideo(): void {
    watchVideo(() => {
      events.send(FrameworkEvent.ADD_COUNTDOWN_TIME, 0);
      this.hide();
    });
  }

  override onClose(): void {
    this.LogicData?.closeCb?.();
    this.hide();
  }
}

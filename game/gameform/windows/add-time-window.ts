import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { watchVideo } from '../../core/video';
import { Offer } from './offer';

/** The time has run out: a video gives a minute more, closing loses the level. */
export class addTimeWindow extends Offer {
  onVideo(): void {
    watchVideo(() => {
      Native.TrackEvent(`${Lite.data.getLevelMsg(Lite.myGame.currentLevelId)}_增加时间弹窗复活视频点`);
      events.send(FrameworkEvent.ADD_COUNTDOWN_TIME, 60);
      this.hide();
    });
  }

  override onClose(): void {
    events.send(FrameworkEvent.GAME_ADD_TIME_OVER);
    this.hide();
  }
}

import type { Node } from '../../../engine';
import { events } from '../../script/event/events';
import { FrameworkEvent } from '../../script/event/framework-event';
import { Lite } from '../../script/lite';
import { Native } from '../../script/native/native';
import { watchVideo } from '../../script/video';
import { WindowEntity } from '../../script/windows/window-entity';

/** The time has run out: a video gives a minute more, closing loses the level. */
export class addTimeWindow extends WindowEntity {
  btnVideo!: Node;

  protected presses() {
    return [[this.btnClose, this.onClose], [this.btnVideo, this.onVideo]] as const;
  }

  onVideo(): void {
    watchVideo(() => {
      Native.TrackEvent(`${Lite.data.getLevelMsg(Lite.myGame.currentLevelId)}_增加时间弹窗复活视频点`);
      events.send(FrameworkEvent.ADD_COUNTDOWN_TIME, 60);
      this.hide();
    });
  }

  onClose(): void {
    events.send(FrameworkEvent.GAME_ADD_TIME_OVER);
    this.hide();
  }
}

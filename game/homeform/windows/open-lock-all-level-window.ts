import type { Label, Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { watchVideo } from '../../core/video';
import { PopUp } from '../../core/windows/pop-up';

const VIDEOS = 3;

/** Three videos open every level for the rest of the day. */
export class openLockAllLevelWindow extends PopUp {
  view!: Node;
  btnVideo!: Node;
  labVideoNum!: Label;

  protected presses() {
    return [
      [this.btnClose, () => this.hide()],
      [this.btnVideo, this.onVideo],
    ] as const;
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.OPEN_ALL_LEVEL_VideoNumChange, this, this.onShowVideoNum);
  }

  override onShow(): void {
    this.onShowVideoNum();
  }

  onShowVideoNum(): void {
    this.labVideoNum.text = `（${Lite.data.getOpenAllLevelVideoNum()}/${VIDEOS}）`;
  }

  onVideo(): void {
    watchVideo(() => {
      Native.TrackEvent('解锁今日无限关卡视频点');
      if (Lite.data.getOpenAllLevelVideoNum() >= VIDEOS) {
        Lite.ui.showToast('今日已解锁无限关卡！');
        return;
      }
      Lite.data.addOpenAllLevelVideoNum();
      if (Lite.data.getOpenAllLevelVideoNum() < VIDEOS) return;
      Lite.data.setOpenAllLevelVideoTime();
      Lite.ui.showToast('恭喜解锁无限关卡！！');
      Native.TrackEvent('解锁今日无限关卡');
      this.hide();
    });
  }
}

import type { Node } from '../../../engine';
import { localStore } from '../../../host/store/local-store';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { PopUp } from '../../core/windows/pop-up';

const REWARD = 2;

/** Rating the app gives power, once ever. */
export class reviewWindow extends PopUp<{ type?: number }> {
  view!: Node;
  btnVideo!: Node;
  type = 1;

  protected presses() {
    return [
      [this.btnClose, this.onClose],
      [this.btnVideo, this.onReview],
    ] as const;
  }

  override onShow(): void {
    this.type = this.LogicData?.type ?? this.type;
    Native.HideIconAd();
  }

  onReview(): void {
    Native.reviewApp(() => {
      // The prompt may answer after the window was closed, and more than once.
      if (localStore.get('评分获取体力') === 'true') return;
      Lite.data.addPower(REWARD, true);
      Lite.ui.showToast(`恭喜获得体力+${REWARD}`);
      Native.TrackEvent('评分获得2个体力');
      this.hide();
      localStore.set('评分获取体力', 'true');
      events.send(FrameworkEvent.GET_REVIEW_REWARD);
    });
  }

  onClose(): void {
    const now = Lite.data.getCurTime();
    if (this.type === 1) Lite.myGame.lastReviewWindowTime1 = now;
    else Lite.myGame.lastReviewWindowTime2 = now;
    this.hide(true);
    events.send(FrameworkEvent.SHOW_HOME_ICON, {});
  }
}

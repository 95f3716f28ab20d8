import type { Label, Sprite } from '../../../engine';
import { Common } from '../../core/common/common';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import type { Press } from '../../core/ui/presses';
import { UIForm } from '../../core/ui/ui-form';
import { UIForms } from '../../core/ui/ui-forms';
import { watchVideo } from '../../core/video';
import { promotionHost } from '../promotion-host';

const VIDEO_MULTIPLE = 5;

/** The coins of a level, five times as many for a video. */
export class totalForm extends UIForm<{ level: number }> {
  override isMask = true;
  checked!: Sprite;
  unchecked!: Sprite;
  btnReceive!: Sprite;
  levelCoin!: Label;
  mLevelCoinNum = 0;
  mLevelShareCoinNum = 0;
  private isTicked = true;

  get mCheckedVideo(): boolean {
    return this.isTicked;
  }
  set mCheckedVideo(isTicked: boolean) {
    this.isTicked = isTicked;
    this.checked.node.active = isTicked;
  }

  override onShow(): void {
    const { coin, shareCoin } = promotionHost.levelRow((this.FormData?.level ?? 0) + 1);
    this.mLevelCoinNum = coin;
    this.mLevelShareCoinNum = shareCoin;
    this.levelCoin.text = Common.formatMoney(coin);
    this.mCheckedVideo = true;
    promotionHost.stopRecorder();
    promotionHost.showBanner({ isRaised: false, across: 'center', up: 'bottom' });
  }

  override willHide(): void {
    super.willHide();
    promotionHost.hideBanner();
  }

  protected override presses(): readonly Press[] {
    return [
      [this.unchecked.node, this.onShareChange, 'touchend'],
      [this.btnReceive.node, this.onReceive, 'touchend'],
    ];
  }

  onShareChange(): void {
    this.mCheckedVideo = !this.mCheckedVideo;
  }

  onReceive(): void {
    const coins = this.mLevelCoinNum;
    if (!this.mCheckedVideo) {
      this.openEnd(coins);
      return;
    }
    watchVideo(() => {
      Native.TrackEvent('TotalForm领取视频点');
      this.openEnd(VIDEO_MULTIPLE * coins);
    });
  }

  openEnd(coins: number): void {
    const data = { coin: coins, level: this.FormData?.level, levelShareCoinNum: this.mLevelShareCoinNum, ...this.FormData };
    Lite.ui.hideUIForm(UIForms.TotalForm);
    Lite.ui.pushUIForm(UIForms.EndForm, data);
  }
}

import type { Label, Node } from '../../../engine';
import { Common } from '../../core/common/common';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { BundleMgr } from '../../core/resource/bundle-mgr';
import { Bundles } from '../../core/resource/bundle-names';
import type { Press } from '../../core/ui/presses';
import { UIForm, type FormData } from '../../core/ui/ui-form';
import { UIForms } from '../../core/ui/ui-forms';
import { watchVideo } from '../../core/video';
import { SheetManager } from '../../sheets/sheet-manager';
import { AD_POSITION } from '../ads/ad-position';
import { SiteMgr } from '../ads/site-mgr';
import { promotionHost } from '../promotion-host';

/** Won or lost: pays the coins of the level, once, and leads home past what is promoted on the way. */
export class endBase extends UIForm<{ isWin: boolean; level: number }> {
  override isMask = true;
  winContainer!: Node;
  failContainer!: Node;
  btnWinNext!: Node;
  btnWinHome!: Node;
  txtWinCoin!: Label;
  txtVideoWinCoin!: Label;
  btnFailNext!: Node;
  btnFailHome!: Node;
  txtFailCoin!: Label;
  txtVideoFailCoin!: Label;
  videoMultiple = 3;
  /** The way home has begun. */
  hasBack = false;

  override willShow(data?: FormData): void {
    super.willShow(data);
    const isWin = this.FormData?.isWin === true;
    this.winContainer.active = isWin;
    this.failContainer.active = !isWin;
    this.hasBack = false;
    const { gameCoin } = promotionHost;
    for (const label of [this.txtWinCoin, this.txtFailCoin]) label.text = Common.formatMoney(gameCoin);
    for (const label of [this.txtVideoWinCoin, this.txtVideoFailCoin]) label.text = Common.formatMoney(this.videoMultiple * gameCoin);
    promotionHost.showAdForm(AD_POSITION.ROTATE, () => {});
  }

  protected override presses(): readonly Press[] {
    return [
      [this.btnWinNext, this.onWinNext, 'touchend'],
      [this.btnWinHome, this.on2Home, 'touchend'],
      [this.btnFailNext, this.onFailNext, 'touchend'],
      [this.btnFailHome, this.on2Home, 'touchend'],
    ];
  }

  onWinNext(): void {
    watchVideo(() => {
      if (this.hasBack) return;
      promotionHost.addVideoSp();
      Native.TrackEvent('endbase_onWinNext视频点');
      this.pay(this.videoMultiple);
      this.onGameNext();
    });
  }

  onFailNext(): void {
    watchVideo(() => {
      if (this.hasBack) return;
      Native.TrackEvent('endbase_onFailNext视频点');
      this.pay(this.videoMultiple);
      this.on2NextLevel();
      this.onGameNext();
    });
  }

  /** The lost level is passed over. */
  on2NextLevel(): void {
    const level = this.FormData?.level ?? 0;
    promotionHost.setUserLevel(level, 0);
    if (level < SheetManager.getTableLength('LevelCfg')) Lite.data.addCurrentLevel();
  }

  on2Home(): void {
    if (this.hasBack) return;
    this.pay(1);
    this.backHome();
  }

  onGameNext(): void {
    this.backHome();
  }

  backHome(): void {
    if (this.hasBack) return;
    this.hasBack = true;
    promotionHost.hideAdForm();
    const goHome = (): void => {
      for (const form of [UIForms.GameForm, UIForms.EndForm]) Lite.ui.hideUIForm(form);
      Lite.ui.pushUIForm(UIForms.HomeForm, null, null, Bundles.homeform);
    };
    BundleMgr.loadHomeBundle(() => SiteMgr.show(Lite.config.site04 as number[], goHome));
  }

  private pay(times: number): void {
    Lite.data.addCoin(times * promotionHost.gameCoin);
  }
}

import type { Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { BundleMgr } from '../../core/resource/bundle-mgr';
import { Bundles } from '../../core/resource/bundle-names';
import type { Press } from '../../core/ui/presses';
import { UIForm, type FormData } from '../../core/ui/ui-form';
import { UIForms } from '../../core/ui/ui-forms';
import { watchVideo } from '../../core/video';
import { promotionHost } from '../promotion-host';

/** The last form of a level, under one of the host's own. */
export class finishBase extends UIForm<{ callback?: () => void }> {
  override isMask = true;
  btnVideo!: Node;
  btnOpen!: Node;
  videoMultiple = 2;
  private isPaid = false;
  private closed: (() => void) | undefined;

  /** For the game to fill. */
  onOpen(): void {}

  override start(): void {
    super.start();
    promotionHost.track('结束页', '结束页');
  }

  override willShow(data?: FormData): void {
    super.willShow(data);
    this.isPaid = false;
    this.closed = this.FormData?.callback;
  }

  /** The host's form, which leads on too, lies over this one. Where it doesn't load, there is nothing to stay for. */
  override onShow(): void {
    const over = { adType: 0, zIndex: this.node.zIndex + 1, callback: () => this.on2Home() };
    BundleMgr.loadNativeBundle(() => {
      if (this.isPaid) return;
      if (BundleMgr.isLoaded(Bundles.nativeform)) Lite.ui.pushUIForm(UIForms.NativeForm, over, null, Bundles.nativeform);
      else this.on2Home();
    });
  }

  protected override presses(): readonly Press[] {
    return [[this.btnVideo, this.onVideo, 'touchend']];
  }

  onVideo(): void {
    watchVideo(() => {
      if (this.isPaid) return;
      Native.TrackEvent('结束页视频点');
      this.leave(this.videoMultiple);
    });
  }

  on2Home(): void {
    if (!this.isPaid) this.leave(1);
  }

  onGameNext(): void {
    this.backHome();
  }

  /** Tells once for each time that it is shown. */
  backHome(): void {
    const { closed } = this;
    this.closed = undefined;
    Lite.ui.hideUIForm(UIForms.FinishForm);
    closed?.();
  }

  private leave(times: number): void {
    this.isPaid = true;
    Lite.data.addCoin(times * promotionHost.gameCoin);
    this.backHome();
  }
}

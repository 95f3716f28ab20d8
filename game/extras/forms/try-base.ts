import { by, forever, type Node, type Sprite } from '../../../engine';
import { platform } from '../../../host/platform';
import { Lite } from '../../core/lite';
import type { Press } from '../../core/ui/presses';
import { UIForm, type FormData } from '../../core/ui/ui-form';
import { watchVideo } from '../../core/video';
import { promotionHost } from '../promotion-host';

/** Offers something to wear for a while, for a video. */
export class tryBase extends UIForm<{ callback?: () => void }> {
  override isMask = true;
  logo!: Sprite;
  btnVideo!: Sprite;
  btnNext!: Sprite;
  light!: Node;
  preloadIndex = -1;
  /** What is offered: set by the game. */
  mTrySkin: { ID: number } | null = null;

  // The game fills these.
  showTrySkin(): void {}
  changeSkin(): void {}

  override willShow(data?: FormData): void {
    super.willShow(data);
    promotionHost.track('页面打开次数', '皮肤试用页');
    this.showTrySkin();
    this.light.stopActions();
    this.light.run(forever(by(3, { angle: 180 })));
    this.preloadIndex = promotionHost.preloadBanner(this.preloadIndex);
  }

  protected override presses(): readonly Press[] {
    return [
      [this.btnNext.node, this.closeTry, 'touchend'],
      [this.btnVideo.node, this.openVideo, 'touchend'],
    ];
  }

  openVideo(): void {
    watchVideo(() => {
      promotionHost.addTrying(this.mTrySkin?.ID ?? 0);
      this.closeTryForm();
    });
  }

  closeTry(): void {
    if (Lite.config.getKey<number>('SkinForceAd', 0) === 1) {
      platform.showVideo(() => this.closeTryForm());
      return;
    }
    promotionHost.addTrying(0);
    this.closeTryForm();
  }

  closeTryForm(): void {
    Lite.ui.hideUIForm(this.node.name);
    promotionHost.hideBanner();
    this.FormData?.callback?.();
  }
}

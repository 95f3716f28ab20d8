import { by, forever, type Node, type Sprite } from '../../../engine';
import { platform } from '../../../host/platform';
import { Lite } from '../../core/lite';
import type { Press } from '../../core/ui/presses';
import { UIForm, type FormData } from '../../core/ui/ui-form';
import { watchVideo } from '../../core/video';
import { extrasHost } from '../host';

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

  // ---- for the game to fill ----
  showTrySkin(): void {}
  changeSkin(): void {}

  override willShow(data?: FormData): void {
    super.willShow(data);
    extrasHost.track('页面打开次数', '皮肤试用页');
    this.showTrySkin();
    this.light.stopActions();
    this.light.run(forever(by(3, { angle: 180 })));
    this.preloadIndex = extrasHost.preloadBanner(this.preloadIndex);
  }

  protected override presses(): readonly Press[] {
    return [
      [this.btnNext.node, this.closeTry, 'touchend'],
      [this.btnVideo.node, this.openVideo, 'touchend'],
    ];
  }

  openVideo(): void {
    watchVideo(() => {
      extrasHost.addTrying(this.mTrySkin?.ID ?? 0);
      this.closeTryForm();
    });
  }

  closeTry(): void {
    if (Lite.config.getKey<number>('SkinForceAd', 0) === 1) {
      platform.showVideo(() => this.closeTryForm());
      return;
    }
    extrasHost.addTrying(0);
    this.closeTryForm();
  }

  closeTryForm(): void {
    Lite.ui.hideUIForm(this.node.name);
    extrasHost.hideBanner();
    this.FormData?.callback?.();
  }
}

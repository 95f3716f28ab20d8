import { forever, to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { BundleMgr } from '../../core/resource/bundle-mgr';
import { Bundles } from '../../core/resource/bundle-names';
import { UIForms } from '../../core/ui/ui-forms';
import { PopUp } from '../../core/windows/pop-up';

/** Offers to share the recording of a level, then leads on to the result. */
export class shareWindow extends PopUp<{ isWin?: boolean }> {
  view!: Node;
  btnShare!: Node;

  protected presses() {
    return [
      [this.btnClose, this.onClose],
      [this.btnShare, this.onVideo],
    ] as const;
  }

  override onShow(): void {
    const { btnShare } = this;
    btnShare.stopActions();
    btnShare.scale = 1;
    btnShare.angle = 0;
    if (this.LogicData?.isWin) btnShare.run(forever(to(0.3, { scale: 1.1 }), to(0.3, { scale: 1 })));
  }

  onClose(): void {
    const isWin = this.LogicData?.isWin ?? false;
    this.hide();
    const showResult = () => Lite.ui.pushUIForm(UIForms.EndForm, { isWin }, null, Bundles.endform);
    const cb = () => BundleMgr.loadEndBundle(showResult, null, false);
    Lite.ui.pushUIForm('transitionForm', { type: 2, cb }, null, Bundles.homeform);
  }

  onVideo(): void {
    Lite.myGame.share((isShared) => {
      if (isShared) this.onClose();
    });
  }
}

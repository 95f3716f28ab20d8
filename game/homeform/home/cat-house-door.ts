import { backButton } from '../../../host/back-button';
import { Lite } from '../../core/lite';
import { BundleMgr } from '../../core/resource/bundle-mgr';
import { Bundles } from '../../core/resource/bundle-names';
import { UIForms } from '../../core/ui/ui-forms';

/** While home is at rest, after what a level needs: the first tap finds the cat house there. */
export function fetchCatHouse(): void {
  const house = () => BundleMgr.loadCatHouseBundle(null, null, false);
  BundleMgr.loadGameBundle(() => BundleMgr.loadEndBundle(house, null, false), null, false);
}

/** Opens the cat house once its bundle is in; a tap before that only fetches it. */
export function openCatHouse(): void {
  if (BundleMgr.isLoaded(Bundles.catHouse)) {
    backButton.guard();
    Lite.ui.pushUIForm(UIForms.catHouse, null, null, Bundles.catHouse);
    return;
  }
  Lite.ui.showToast('云养猫系统加载中...');
  BundleMgr.loadCatHouseBundle(null, null, false);
}

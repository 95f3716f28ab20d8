import { Lite } from '../../core/lite';
import { BundleMgr } from '../../core/resource/bundle-mgr';
import { Bundles } from '../../core/resource/bundle-names';
import { UIForms } from '../../core/ui/ui-forms';

/** Opens the cat house once its bundle is in; the first tap only fetches it. */
export function openCatHouse(): void {
  if (BundleMgr.isLoaded(Bundles.catHouse)) {
    Lite.ui.pushUIForm(UIForms.catHouse, null, null, Bundles.catHouse);
    return;
  }
  Lite.ui.showToast('云养猫系统加载中...');
  BundleMgr.loadCatHouseBundle(null, null, false);
}

import type { Component } from '../../../engine';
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

/** Opens the cat house, after its bundle has come in if need be: then only from a screen that is still there. */
export function openCatHouse({ node }: Component): void {
  const endAnnouncement = Lite.ui.announce('云养猫系统加载中...');
  BundleMgr.loadCatHouseBundle(
    () => {
      if (!BundleMgr.isLoaded(Bundles.catHouse)) return;
      endAnnouncement();
      if (!node.awake || Lite.ui.hasUIForm(UIForms.catHouse)) return;
      backButton.guard();
      Lite.ui.pushUIForm(UIForms.catHouse, null, null, Bundles.catHouse);
    },
    null,
    false,
  );
}

import { Component, display, sound } from '../../../engine';
import { bringAllChinese } from '../language/chinese-letters';
import { Lite } from '../lite';
import { BundleMgr } from '../resource/bundle-mgr';
import { Bundles } from '../resource/bundle-names';
import { UIForms } from '../ui/ui-forms';

/** A player looks before he taps: what blocks a cheap phone for a moment is done by then. */
const QUIET = { shaders: 0.7, sound: 1, list: 1.4, game: 2 };

/** Opens the home screen, and fetches the game and result screens while the player looks at it. */
export class MainBase extends Component {
  override onLoad(): void {
    this.scheduleOnce(() => BundleMgr.loadGameBundle(() => BundleMgr.loadEndBundle(null, null, false), null, false), 0.5);
    this.openNextForm();
  }

  openNextForm(): void {
    Lite.ui.pushUIForm(UIForms.HomeForm, { isMain: true }, () => this.scheduleOnce(this.catchUp), Bundles.homeform);
  }

  /** All that the home screen need not wait for. */
  private readonly catchUp = (): void => {
    Lite.resource.loadRest();
    bringAllChinese();
    this.scheduleOnce(() => display.readyShaders(), QUIET.shaders);
    this.scheduleOnce(() => sound.open(), QUIET.sound);
    this.scheduleOnce(() => Lite.entity.prepare('levelWindow'), QUIET.list);
    this.scheduleOnce(() => Lite.ui.prepare(UIForms.GameForm, Bundles.gameform), QUIET.game);
  };
}

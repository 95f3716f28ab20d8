import { backOut, Slider, to, type Label, type Node } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { NetMgr } from '../../core/net/net-mgr';
import { PopUp } from '../../core/windows/pop-up';

/** The filled part of a slider at full volume. */
const FULL_WIDTH = 288;

/** Music and sound volume, and the player's id. */
export class musicSetting extends PopUp {
  view!: Node;
  musicSlide!: Slider;
  soundSlide!: Slider;
  labID!: Label;

  protected presses() {
    return [[this.btnClose, this.onClose]] as const;
  }

  override onShow(): void {
    this.view.stopActions();
    this.view.scale = 1;
    this.view.y = 500;
    this.view.run(to(1, { y: 0 }, backOut));
    this.musicSlide.progress = Lite.audio?.volumeMusic ?? 1;
    this.musicSliderCall();
    this.soundSlide.progress = Lite.audio?.volumeSound ?? 1;
    this.soundSliderCall();
    const player = Math.trunc(Number(NetMgr.Instance.loginData?.['userUid'] ?? NaN));
    this.labID.node.active = Number.isFinite(player);
    this.labID.text = `ID:${player}`;
    Native.ShowBanner();
    Native.HideIconAd();
  }

  musicSliderCall(): void {
    showLevel(this.musicSlide);
    if (Lite.audio) Lite.audio.volumeMusic = this.musicSlide.progress;
  }

  soundSliderCall(): void {
    showLevel(this.soundSlide);
    if (Lite.audio) Lite.audio.volumeSound = this.soundSlide.progress;
  }

  onClose(): void {
    this.hide();
    Native.HideBanner();
    events.send(FrameworkEvent.SHOW_HOME_ICON, {});
  }
}

function showLevel(slider: Slider): void {
  slider.node.child('mask')!.width = FULL_WIDTH * slider.progress;
}

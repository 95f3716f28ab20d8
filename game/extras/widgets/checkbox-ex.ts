import { Button, Component, type Label, type Node } from '../../../engine';
import { Native } from '../../core/native/native';
import { watchVideo } from '../../core/video';
import { promotionHost } from '../promotion-host';

/** A box to tick. A game may have it play a video when the tick is taken away. */
export class CheckboxEx extends Component {
  /** The tick. */
  checked!: Node;
  /** The box, which takes the taps. */
  unchecked!: Node;
  text: Label | null = null;

  override start(): void {
    this.unchecked.ensure(Button).clicked = () => this.onClick();
  }

  reset(isTicked: boolean, caption?: string): void {
    this.checked.active = isTicked;
    if (caption && this.text) this.text.text = caption;
  }

  getChecked(): boolean {
    return this.checked.active;
  }

  private onClick(): void {
    if (this.checked.active) promotionHost.remoteSettings(({ checkBoxMistouch }) => Number(checkBoxMistouch) > 0 && this.playVideo());
    this.checked.active = !this.checked.active;
  }

  private playVideo(): void {
    watchVideo(() => {
      Native.TrackEvent('复选框视频点');
      promotionHost.addVideoSp();
    });
  }
}

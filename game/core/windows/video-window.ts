import type { Node } from '../../../engine';
import { PopUp } from './pop-up';

/** Offers something for a video, or is closed without. */
export abstract class VideoWindow<Data extends object = object> extends PopUp<Data> {
  btnVideo!: Node;

  protected presses() {
    return [
      [this.btnClose, this.onClose],
      [this.btnVideo, this.onVideo],
    ] as const;
  }

  abstract onVideo(): void;

  onClose(): void {
    this.hide();
  }
}

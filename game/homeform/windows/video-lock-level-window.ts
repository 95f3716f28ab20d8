import type { Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { watchVideo } from '../../core/video';
import { PopUp } from '../../core/windows/pop-up';

/** One video unlocks one level. */
export class videoLockLevelWindow extends PopUp<{ ID: number }> {
  view!: Node;
  btnVideo!: Node;

  protected presses() {
    return [
      [this.btnClose, () => this.hide()],
      [this.btnVideo, this.onVideo],
    ] as const;
  }

  onVideo(): void {
    watchVideo(() => {
      Lite.data.lockUserLevel(this.LogicData!.ID, true);
      this.hide();
    });
  }
}

import type { Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { watchVideo } from '../../core/video';
import { popIn } from '../../core/windows/pop-in';
import { WindowEntity } from '../../core/windows/window-entity';

/** One video unlocks one level. */
export class videoLockLevelWindow extends WindowEntity<{ ID: number }> {
  view!: Node;
  btnVideo!: Node;

  protected presses() {
    return [
      [this.btnClose, () => this.hide()],
      [this.btnVideo, this.onVideo],
    ] as const;
  }

  override onShow(): void {
    popIn(this.view);
  }

  onVideo(): void {
    watchVideo(() => {
      Lite.data.lockUserLevel(this.LogicData!.ID, true);
      this.hide();
    });
  }
}

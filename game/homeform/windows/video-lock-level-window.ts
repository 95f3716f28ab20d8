import type { Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { watchVideo } from '../../core/video';
import { VideoWindow } from '../../core/windows/video-window';

/** One video unlocks one level. */
export class videoLockLevelWindow extends VideoWindow<{ ID: number }> {
  view!: Node;

  onVideo(): void {
    watchVideo(() => {
      Lite.data.lockUserLevel(this.LogicData!.ID, true);
      this.hide();
    });
  }
}

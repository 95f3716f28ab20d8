import type { WinEnding } from '../level/ending';
import { celebrate } from './celebrate';
import { StorageMap } from './storage-map';

/** Seconds in which the player sees that all is done. */
const REST = 1;

/** That all things are in their places doesn't win yet: something else has to be done too, before or after. */
export abstract class ConditionMap extends StorageMap {
  protected override get win(): WinEnding {
    return { sparkle: null, clips: ['变干净', '收纳成功'], after: REST };
  }

  protected override onAllDone(): void {
    this.gameOver();
  }

  /** Whoever does the last of it wins: call it whenever a condition may have come true. */
  gameOver(): void {
    if (this.isSettled || this.itemNumCur !== this.itemNumTotal) return;
    if (!this.isReady) {
      // It looks done: what is still missing shows itself at once.
      this.remind();
      return;
    }
    this.showDone();
    celebrate(this.tidied, this.view);
    this.onGameOver(true);
  }

  /** Whether everything else is done. */
  protected abstract get isReady(): boolean;

  /** What the player sees of it. */
  protected abstract showDone(): void;
}

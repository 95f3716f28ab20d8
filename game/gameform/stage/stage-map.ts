import type { Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { courseMap } from '../course/course-map';
import { usualLoss, usualWin, type LossEnding, type WinEnding } from '../level/ending';

/**
 * A level that takes a thing apart, cleans it piece by piece and puts it together again. Parts and things report by
 * events of their own ("TEAR_DOWN", "ON_INSTALL"), whoever is out of turn by "GAME_END".
 */
export abstract class levelStageMap extends courseMap {
  areaNode!: Node;
  /** Appears when the level is won. */
  endNode!: Node;
  override readonly errorEvent = 'GAME_END';

  /** What appears is seen for a moment before the melody. */
  protected override get win(): WinEnding {
    return { ...usualWin, scene: [{ shows: this.endNode, clip: '变干净' }], after: 1 };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on('GAME_END', this, () => this.onErrorGameOver());
  }

  /** The steps done, and so the number of the one that is due. */
  get curNextStep(): number {
    return this.progress.done;
  }

  /** What is worked on now. */
  get washItem(): Node {
    return this.roleNode;
  }
}

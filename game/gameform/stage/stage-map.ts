import type { Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';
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

  protected override get win(): WinEnding {
    return usualWin;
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

  /** What appears is seen for a moment before the level is over. */
  protected override onAllDone(): void {
    this.decide();
    this.endNode.active = true;
    Lite.audio?.playAudio('变干净');
    this.scheduleOnce(() => this.onGameOver(true), 1);
  }
}

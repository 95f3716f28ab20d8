import type { EntityData } from '../../core/entity/entity-logic';
import type { ItemCount } from '../../core/event/payloads';
import { careMap } from '../level/care-map';

/** A step's number tells its track: 0, 1, 2 … lie on the first, 10, 11, 12 … on the second. */
const TRACK = 10;
export const trackOf = (step: number): number => Math.floor(step / TRACK);

/**
 * A care level whose steps run on several tracks. Each has an order of its own, and the player may go from one to the
 * other. `after` is told by the steps that are due then.
 */
export abstract class trackMap extends careMap {
  /** What the events call each track. */
  abstract readonly tracks: readonly unknown[];
  private done: number[] = [];

  /** One for each track, done to its end or not. */
  get openSteps(): readonly number[] {
    return this.tracks.map((_name, track) => track * TRACK + this.done[track]!);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.done = this.tracks.map(() => 0);
  }

  override onChangeItemNum(payload: ItemCount): void {
    const track = this.tracks.indexOf(payload['step']);
    if (!this.isOwnCount(payload) || track < 0) return;
    const change = payload.isAdd ? 1 : -1;
    this.itemNumCur += change;
    this.done[track]! += change;
    this.after[this.openSteps[track]!]?.();
    if (this.itemNumCur === this.itemNumTotal) this.onAllDone();
  }

  protected onAllDone(): void {
    this.onGameOver(true);
  }
}

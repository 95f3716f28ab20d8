import { clock, type Node } from '../../../engine';
import { turnOver } from '../level/changes';
import { CloseUp } from '../level/close-up';
import { openInto } from '../level/open-into';
import type { courseMap } from './course-map';
import type { Step } from './step';

/** A finished thing is looked at for a moment before it goes. */
export const LOOK = 0.35;
/** From then on, until the next one lies still. */
export const ENTRANCE = LOOK + 1;

/** How one thing that is worked on makes way for the next. */
export class SceneChange {
  /** While a part of something is seen from near. */
  private nearView: CloseUp | null = null;

  constructor(private readonly map: courseMap) {}

  /** From the thing before the player to the one of this step. */
  to(thing: Node, { near, through, zooms }: Step): void {
    const { map, nearView } = this;
    if (near) {
      this.nearView = nearView ?? new CloseUp(map.roleNode, zooms);
      const seconds = this.nearView.goTo(this.nearView.whole.need(near), thing);
      map.keepBusy(seconds);
      map.restsAt = clock.now() + seconds * 1000;
      return;
    }
    this.nearView = null;
    if (!nearView) {
      this.replace(map.roleNode, thing, through);
      return;
    }
    const { whole } = nearView;
    const seconds = nearView.goBack();
    map.keepBusy(seconds);
    if (whole === thing) return;
    // So does what comes in with it.
    map.restsAt = clock.now() + (seconds + ENTRANCE) * 1000;
    map.scheduleOnce(() => this.replace(whole, thing, through), seconds);
  }

  private replace(done: Node, next: Node, through: Step['through']): void {
    const { map } = this;
    if (through === 'turn') turnOver(done, next);
    else if (through) openInto(through, map.view, () => [done, next].forEach((one) => (one.active = one === next)));
    else {
      map.dismiss(done);
      map.bringIn(next);
    }
  }
}

import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { plugItemNode } from '../../gameform/items/plug';
import type { levelMap63 } from './map';

/** It goes in when the television is whole, and stays in. Too early, it is a mistake first, and then a short circuit. */
export class plugItemNode63 extends plugItemNode<levelMap63> {
  protected override pluggedIn(): void {
    const { map } = this;
    if (map.isTurnOf('插头')) {
      this.isStuck = true;
      this.count(true);
    } else if (map.hasAllParts) {
      // The last parts are still on their way in.
      this.pickUp();
      this.missed();
    } else if (map.forgives) {
      this.pickUp();
      this.missed();
      events.send(FrameworkEvent.ERROR_GAME_OVER, undefined);
    } else {
      this.mIsCut = true;
      events.send(FrameworkEvent.SHORT_CUT, undefined);
    }
  }
}

import { events } from '../../core/event/events';
import { plugItemNode } from '../../gameform/items/plug';
import type { levelMap59 } from './map';

/** It may go into its socket when the fan is whole again, and stays there then. */
export class level59PutPlug extends plugItemNode {
  protected override pluggedIn(): void {
    const map = this.levelMap as levelMap59;
    if (map.isWhole) {
      this.isStuck = true;
      this.count(true);
      return;
    }
    this.pickUp();
    this.missed();
    events.send('GAME_END', {});
    map.onSmoke();
  }
}

import { boxesMeet, centreIn, type Fit } from '../../gameform/items/fits';
import { plugItemNode } from '../../gameform/items/plug';
import { shortCircuit } from '../../gameform/level/short-circuit';
import type { levelMap59 } from './map';

/** It may go into its socket when the fan is whole again, and stays there then. */
export class level59PutPlug extends plugItemNode<levelMap59> {
  /** It has been in the socket too early before: from the second time on there is smoke. */
  private hasErred = false;
  /** It lies near its socket: whoever only lets it go beside that has not meant it. */
  override fits: Fit = (plug, socket) => (this.map.isTurnOf('插头') ? boxesMeet : centreIn())(plug, socket);

  protected override pluggedIn(): void {
    const { map } = this;
    if (map.isTurnOf('插头')) {
      this.isStuck = true;
      this.count(true);
      return;
    }
    this.pickUp();
    this.missed();
    map.onErrorGameOver();
    if (this.hasErred) shortCircuit(map, map.view, this.places[0]!.position);
    this.hasErred = true;
  }
}

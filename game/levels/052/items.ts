import { refuse } from '../../gameform/items/feedback';
import { centreLiesIn } from '../../gameform/items/geometry';
import { levelPutItem, tilt } from '../../gameform/items/level-put-item';
import type { levelMap52 } from './map';

/** A toiletry. In the hand it stands as in its place, and from the mirror it bounces back to where it was taken. */
export class level52PutItem extends levelPutItem<levelMap52> {
  override upright = true;

  /** The mirror comes. */
  makeWay(): void {
    this.goHome();
  }

  override onHoming(): void {
    const { mirrorNode } = this.map;
    if (!centreLiesIn(this.node, mirrorNode)) {
      super.onHoming();
      return;
    }
    refuse(mirrorNode);
    Object.assign(this.node, { angle: tilt(), position: this.takenFrom });
  }
}

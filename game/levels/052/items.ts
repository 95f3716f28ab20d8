import { follow, refuse } from '../../gameform/items/feedback';
import { centreLiesIn } from '../../gameform/items/geometry';
import { levelPutItem } from '../../gameform/items/level-put-item';
import type { levelMap52 } from './map';

/** A toiletry. In the hand it stands as in its place, and from the mirror it bounces back to where it was taken. */
export class level52PutItem extends levelPutItem<levelMap52> {
  override onAreaAngle(): void {
    super.onAreaAngle();
    if (!this.mIsArea) follow(this.node, () => (this.node.angle = this.placeAngle));
  }

  override onHoming(): void {
    const { mirrorNode } = this.map;
    if (!centreLiesIn(this.node, mirrorNode)) {
      super.onHoming();
      return;
    }
    refuse(mirrorNode);
    this.lean();
    this.node.position = this.takenFrom;
  }
}

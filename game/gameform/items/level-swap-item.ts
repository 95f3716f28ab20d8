import type { Node } from '../../../engine';
import { levelPutItem } from './level-put-item';

/** A thing that its place shows for it: once it is let go there it is gone, and the place appears. */
export class levelSwapItem extends levelPutItem {
  protected override settleIn(place: Node): void {
    place.lock = true;
    place.active = true;
    this.isPutOver = true;
    this.node.active = false;
    this.placed();
  }
}

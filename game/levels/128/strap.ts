import type { TouchEvent } from '../../../engine';
import { follow } from '../../gameform/items/feedback';
import { levelPutItem } from '../../gameform/items/level-put-item';

/** The finished bracelet: it is small beside the case, and stays so in the hand. */
export class Strap extends levelPutItem {
  static readonly scale = 0.7;
  override goesHome = true;

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (this.takenAt) follow(this.node, () => (this.node.scale = Strap.scale));
  }
}

import type { TouchEvent } from '../../../engine';
import { follow } from '../../gameform/items/feedback';
import { TrayPiece } from '../../gameform/items/tray-piece';

/** A curtain lies on the floor, and hangs from the hand. */
export class Hung extends TrayPiece {
  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (!this.isFrozen) follow(this.node, () => (this.node.angle = 0));
  }
}

import type { TouchEvent } from '../../../engine';
import { plugItemNode } from '../../gameform/items/plug';
import type { levelMap10 } from './map';

/** Taken too early, it lets the missing parts call. */
export class CasePlug extends plugItemNode<levelMap10> {
  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (this.takenAt && !this.isInTime) this.map.callForParts();
  }
}

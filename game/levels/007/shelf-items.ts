import type { Node } from '../../../engine';
import { levelGuestItem } from '../../gameform/items/level-guest-item';
import { isOpen } from './click-box';

/** Stands on the floor of whatever place it takes. */
export class ShelfItem extends levelGuestItem {
  protected override takePlaceOf(slot: Node): void {
    super.takePlaceOf(slot);
    this.node.y -= (slot.height - this.standingHeight) / 2 + this.sinksInto(slot);
  }

  protected get standingHeight(): number {
    return this.node.height;
  }

  /** How much lower its picture ends than that of the place. */
  protected sinksInto(_slot: Node): number {
    return 0;
  }
}

/** A box counts only when it is closed. */
export class level7PutBoxItem extends ShelfItem {
  protected override get isAtHome(): boolean {
    return super.isAtHome && !isOpen(this.node);
  }
}

export { ShelfItem as level7SpecialShoes };

import type { Node } from '../../../engine';
import { ClothItem } from '../../gameform/items/cloth-item';
import { shownShare } from '../../gameform/tools/layer';
import type { levelMap27 } from './map';

/** Of a stain that counts as gone, in percent. */
const TRACE = 5;

/** Belongs on its hook like anything else, but before that it wipes the walls clean. */
export class level27TicketItem extends ClothItem<levelMap27> {
  protected override get stains(): readonly Node[] {
    return this.map.stains;
  }

  protected override isGone(stain: Node): boolean {
    return shownShare(stain) <= TRACE;
  }

  protected override wiped(): void {
    this.count(true);
  }
}

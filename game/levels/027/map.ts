import type { Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { StorageMap } from '../../gameform/storage/storage-map';
import { isLayer, setPixelsLen } from '../../gameform/tools/layer';
import { level27TicketItem } from './towel';

/** A brush as wide as the towel for the long drawing, a finer one for the others. */
const BRUSH = { ticket3: 100, others: 50 };

/** A bedroom is tidied and its walls are wiped clean, until one wants to sleep in it. */
export class levelMap27 extends StorageMap {
  /** What somebody has drawn on the walls. */
  ticketNode!: Node;
  protected override readonly sparkle = 1.5;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    for (const stain of this.ticketNode.children) setPixelsLen(stain, stain.name === 'ticket3' ? BRUSH.ticket3 : BRUSH.others);
    this.itemNumTotal += this.ticketNode.children.length;
  }

  /** All is in its place, but the walls are not clean yet. */
  protected override remind(): void {
    super.remind();
    this.callTowel();
  }

  /** When nothing else is left to do. */
  callTowel(): void {
    if (!this.isSettled && this.left.length === 0) this.node.findComponent(level27TicketItem)!.callBack();
  }

  /** Those that are left. Rings may lie around them. */
  get stains(): readonly Node[] {
    return this.ticketNode.children.filter((stain) => stain.active && isLayer(stain));
  }
}

import type { Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { hop } from '../items/feedback';
import { Basket } from './basket';
import { StorageMap } from './storage-map';

/** A storage level whose things all wait in a basket. */
export class BasketMap extends StorageMap {
  basketNode!: Node;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.basketNode.getComponent(Basket)!.fill(this.showItemNode.children);
  }

  /** As long as nothing lies about, more has to come out. */
  protected override remind(): void {
    const isOut = this.showItemNode.children.some(({ active, tss }) => active && !tss?.isCounted);
    if (isOut || this.isSettled) super.remind();
    else hop(this.basketNode, 14);
  }
}

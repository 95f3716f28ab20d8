import type { Node, TouchEvent } from '../../../engine';
import { Common } from '../../core/common/common';
import { gleamOver, settle } from '../../gameform/items/feedback';
import { pointLiesIn } from '../../gameform/items/geometry';
import type { ItemData } from '../../gameform/items/item-data';
import { levelItem } from '../../gameform/items/level-item';
import { levelPutItem } from '../../gameform/items/level-put-item';

declare module '../../gameform/items/item-data' {
  interface ItemData {
    /** The shelf. */
    bookNode?: Node | null;
  }
}

/** A book: its child "book", not the thing itself, must land on the shelf. */
export class levelBookItem extends levelPutItem {
  mBookNode: Node | null = null;
  mBook!: Node;

  override onEnable(): void {
    super.onEnable();
    this.mBook = this.node.child('book')!;
  }

  override setData(data: ItemData): void {
    super.setData(data);
    this.mBookNode = data.bookNode ?? null;
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.isFixed || this.isFrozen) return;
    levelItem.prototype.onTouchStart.call(this, event);
    this.node.angle = 0;
  }

  override onAreaAngle(): void {}

  override onHoming(): void {
    const { node, mBookNode } = this;
    if (!mBookNode || !pointLiesIn(this.mBook, Common.toNodeSpaceAR(mBookNode, node), mBookNode)) {
      this.missed();
      return;
    }
    const letGoAt = this.mBook.worldPosition;
    node.angle = mBookNode.angle;
    for (const slot of this.levelMap!.hideItemNode!.children) {
      if (slot.name === node.name) this.mBook.position = Common.toNodeSpaceAR(slot, node);
    }
    settle(this.mBook, letGoAt);
    gleamOver(this.mBook);
    node.zIndex = -1;
    this.isPutOver = true;
    this.placed();
  }
}

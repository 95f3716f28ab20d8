import type { Node, TouchEvent } from '../../../engine';
import { callOut } from '../../gameform/items/feedback';
import { boxesOverlap } from '../../gameform/items/geometry';
import type { ItemData } from '../../gameform/items/item-data';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { isOpen } from './click-box';
import { ShelfItem } from './shelf-items';
import { vanish } from '../../gameform/level/moves';

const LYING = 90;

/** Goes into its box when that is open, and closes it. On a shelf it can only wait. */
export class level7SpecialBook extends ShelfItem {
  mBindNode!: Node;

  override setData(data: ItemData): void {
    super.setData(data);
    this.mBindNode = data.bindNode!;
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (!this.isFrozen) this.node.angle = LYING;
  }

  override onAreaAngle(): void {}

  override onHoming(): void {
    const { node, mBindNode: box } = this;
    // In the laundry, or behind the panel, it is out of reach.
    const meetsBox = box.parent === node.parent && box.active && boxesOverlap(node, box);
    if (!meetsBox || !isOpen(box)) {
      if (meetsBox) callOut(box);
      super.onHoming();
      return;
    }
    this.isPutOver = true;
    this.isAdd = true;
    vanish(node);
    this.count(true);
    events.send(FrameworkEvent.LEVEL7_BOOK_CHANGE, box.name);
  }

  protected override get isAtHome(): boolean {
    return false;
  }

  protected override settleIn(slot: Node): void {
    super.settleIn(slot);
    this.node.angle = LYING;
  }

  protected override get standingHeight(): number {
    return this.node.width;
  }

  protected override sinksInto(slot: Node): number {
    return slot.name.includes('shoes') ? 5 : 0;
  }
}

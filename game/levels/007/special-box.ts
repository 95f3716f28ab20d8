import type { Node } from '../../../engine';
import { nudge } from '../../gameform/items/feedback';
import type { ItemData } from '../../gameform/items/item-data';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { isOpen } from './click-box';
import { level7PutBoxItem } from './shelf-items';

declare module '../../gameform/items/item-data' {
  interface ItemData {
    /** The sliding panel in front of a place. */
    moveBoxNode?: Node;
  }
}

/** The box for the book. Its place lies behind the panel, and it is gone from sight while that is closed. */
export class level7SpecialBox extends level7PutBoxItem {
  mMoveBoxNode: Node | null = null;

  override onLoad(): void {
    super.onLoad();
    events.on(FrameworkEvent.MOVEBOXNODE_STATUS_CHANGE, this, (isShown) => {
      if (this.mIsOkPos) this.node.active = isShown;
    });
    events.on(FrameworkEvent.LEVEL7_SPECIAL_BOX_CHANGE, this, this.onLidChange);
  }

  // Behind the panel it sleeps in its place, where it goes on to count: that is neither an end nor a new start.
  override onEnable(): void {
    if (!this.isPutOver) super.onEnable();
  }
  override onDisable(): void {}

  override onDestroy(): void {
    super.onDestroy();
    events.offAll(this);
  }

  override setData(data: ItemData): void {
    super.setData(data);
    this.mMoveBoxNode = data.moveBoxNode ?? null;
  }

  override onAreaAngle(): void {}

  /** The book closed the lid: it may count now. */
  onLidChange(): void {
    if (!this.mUnlockNode) return;
    this.pickUp();
    this.onHoming();
  }

  /** In its own place, whatever the lid is like. */
  get mIsOkPos(): boolean {
    return this.mUnlockNode?.name === this.node.name;
  }

  protected override isOn(slot: Node): boolean {
    const isReachable = slot.name !== this.node.name || (this.mMoveBoxNode !== null && isOpen(this.mMoveBoxNode));
    return isReachable && super.isOn(slot);
  }

  /** Let go over its own place, it shows what is in the way. */
  protected override missed(): void {
    const own = this.places.find(({ name }) => name === this.node.name);
    if (own && this.mMoveBoxNode && super.isOn(own)) nudge(this.mMoveBoxNode, 90);
    super.missed();
  }

  protected override sinksInto(slot: Node): number {
    return slot.name === this.node.name ? 0 : 3;
  }
}

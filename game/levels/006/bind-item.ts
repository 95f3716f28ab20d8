import type { Node, Point } from '../../../engine';
import { callOut } from '../../gameform/items/feedback';
import { boxesOverlap } from '../../gameform/items/geometry';
import type { ItemData } from '../../gameform/items/item-data';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { isAtRest, showFastened } from '../../gameform/items/pose';

declare module '../../gameform/items/item-data' {
  interface ItemData {
    /** Where on the other thing. */
    bindAddPos?: Point;
  }
}

/** Right behind what carries it, and above whatever lies below that. */
const BEHIND = 0.0005;

/** Snaps onto another thing and rides on it from then on. */
export class levelBindItem extends levelPutItem {
  mBindNode: ItemData['bindNode'] = null;
  mBindAddPos = { x: 0, y: 0 };
  private riddenTo = { x: NaN, y: NaN };
  private hasSwayed = false;

  override setData(data: ItemData): void {
    super.setData(data);
    this.mBindNode = data.bindNode ?? null;
    this.mBindAddPos = data.bindAddPos ?? { x: 0, y: 0 };
  }

  override onHoming(): void {
    const { node, mBindNode } = this;
    if (!mBindNode || !boxesOverlap(node, mBindNode)) {
      if (mBindNode && this.data?.targetNodeArr?.some((slot) => boxesOverlap(node, slot))) callOut(mBindNode);
      this.missed();
      return;
    }
    this.isPutOver = true;
    this.ride(mBindNode);
    this.placed();
  }

  override lateUpdate(): void {
    const { node, mBindNode, riddenTo, hasSwayed } = this;
    if (!this.isPutOver || !mBindNode) return;
    const sways = !isAtRest(mBindNode);
    const isBeside = node.parent === mBindNode.parent && mBindNode.x === riddenTo.x && mBindNode.y === riddenTo.y;
    if (isBeside && !sways && !hasSwayed) return;
    this.ride(mBindNode);
    showFastened(node, mBindNode, this.mBindAddPos);
    this.hasSwayed = sways;
  }

  /** Stands right behind what carries it, also while that is in the hand or leans. */
  private ride(carrier: Node): void {
    const { node } = this;
    this.riddenTo = carrier.position;
    node.moveInto(carrier.parent!);
    node.zIndex = carrier.zIndex - BEHIND;
    node.angle = carrier.angle;
    node.scale = carrier.scale;
    node.position = node.parent!.toLocal(carrier.toWorld(this.mBindAddPos));
  }
}

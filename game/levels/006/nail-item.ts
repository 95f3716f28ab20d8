import type { TouchEvent } from '../../../engine';
import { settle } from '../../gameform/items/feedback';
import type { ItemData } from '../../gameform/items/item-data';
import { levelItem } from '../../gameform/items/level-item';
import { Lite } from '../../core/lite';
import { isWithinReach, type Hole } from './holes';
import type { levelMap6 } from './map';

/** A peg that can be put into any free hole of the board. */
export class levelNailItem extends levelItem<levelMap6> {
  /** The hole that it stands in. */
  mVec: Hole | null = null;
  /** Holds something for good. */
  isLock = false;

  override setData(data: ItemData): void {
    super.setData(data);
    this.mVec = null;
    this.isPutOver = false;
    this.isLock = false;
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.isLock || this.isFrozen) return;
    if (this.mVec?.bindNode === this.node) this.mVec.bindNode = null;
    this.mVec = null;
    super.onTouchStart(event);
  }

  override onTouchEnd(event?: TouchEvent): void {
    if (this.isLock || this.isFrozen) return;
    super.onTouchEnd(event);
    this.onHoming();
  }

  onHoming(): void {
    const { node } = this;
    const letGoAt = node.worldPosition;
    const hole = Object.values(this.map.mMapPosData.nail).find((one) => !one.bindNode && isWithinReach(node, one));
    if (hole) this.standIn(hole);
    else this.scheduleOnce(() => (node.position = this.initPos), 0.001);
    settle(node, letGoAt);
  }

  private standIn(hole: Hole): void {
    this.mVec = hole;
    hole.bindNode = this.node;
    this.node.position = hole.pos;
    this.onChangeInitPos(hole.pos);
    Lite.audio?.playAudio('物品吸附音效');
  }
}

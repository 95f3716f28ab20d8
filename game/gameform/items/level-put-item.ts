import type { Node, TouchEvent } from '../../../engine';
import { Common } from '../../core/common/common';
import { Lite } from '../../core/lite';
import { gleamOver, settle } from './feedback';
import { boxesOverlap, pointLiesIn } from './geometry';
import type { ItemData } from './item-data';
import { HELD_SCALE, levelItem } from './level-item';
import { bringIntoReach } from './reach';

/** How far a thing leans that was put down in the area but not on a free place of its own. */
const TILT = 15;
const SENT_BACK_Z = 99;

/**
 * The standard thing of the storage levels: it snaps onto the first free slot of its own, and gives it free when it is
 * picked up again. Variants say what fits, whether it may be placed yet, and whether it counts.
 */
export class levelPutItem extends levelItem {
  mIsArea = false;
  mUnlockNode: Node | null = null;
  isPutOverCanMove = true;
  mInitParent: Node | null = null;

  override setData(data: ItemData): void {
    super.setData(data);
    this.isPutOverCanMove = data.isPutOverCanMove ?? false;
    this.mInitParent = data.initParent ?? null;
    this.mIsArea = false;
    this.mUnlockNode = null;
    this.isPutOver = false;
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.isFixed || this.isFrozen) return;
    if (this.mUnlockNode) this.pickUp();
    this.onAreaAngle();
    super.onTouchStart(event);
  }

  override onTouchMove(event: TouchEvent): void {
    if (this.isFixed) return;
    super.onTouchMove(event);
    this.onAreaAngle();
  }

  override onTouchEnd(event?: TouchEvent): void {
    if (this.isFixed) return;
    super.onTouchEnd(event);
    if (this.isFrozen) return;
    const letGoAt = this.node.worldPosition;
    this.onHoming();
    if (!this.isPutOver && this.levelMap) bringIntoReach(this.node, this.levelMap.view);
    settle(this.node, letGoAt, HELD_SCALE);
  }

  override onCountDownOver(): void {
    const { node, mInitParent, parentNode } = this;
    if (mInitParent) node.moveInto(mInitParent);
    else if (node.parent !== parentNode) super.onCountDownOver();
  }

  /** Over the drop area it stands as in its slot, elsewhere as it lay. */
  onAreaAngle(): void {
    const area = this.data?.areaNode;
    if (!area) return;
    const { node } = this;
    this.mIsArea = pointLiesIn(node, Common.toNodeSpaceAR(area, node.parent), area);
    node.angle = this.mIsArea ? this.slotAngle : this.initAngle;
  }

  onHoming(): void {
    for (const slot of this.data?.targetNodeArr ?? []) {
      if (this.fits(slot) && !this.mUnlockNode && !slot.lock && this.isReady()) {
        this.settleIn(slot);
        return;
      }
      this.lean(slot);
    }
    this.sendBack(SENT_BACK_Z);
  }

  // ---- what variants decide ----

  protected fits(slot: Node): boolean {
    return boxesOverlap(this.node, slot);
  }

  /** Something else may have to be done first. */
  protected isReady(): boolean {
    return true;
  }

  /** The thing sits in its slot now. */
  protected placed(): void {
    Lite.audio?.playAudio('物品吸附音效');
    gleamOver(this.node);
    this.count(true);
  }

  /** The thing has left its slot. */
  protected lifted(): void {
    this.count(false);
  }

  // ---- inside ----

  /** Placed for good. */
  protected get isFixed(): boolean {
    return this.isPutOver && !this.isPutOverCanMove;
  }

  protected get slotAngle(): number {
    const slot = this.data?.targetNodeArr?.[0];
    return (slot?.angle ?? 0) + (this.mInitParent?.parent?.angle ?? 0);
  }

  protected settleIn(slot: Node): void {
    const { node } = this;
    this.takePlaceOf(slot);
    node.angle = slot.angle;
    this.mUnlockNode = slot;
    slot.lock = true;
    node.zIndex = -1;
    this.isPutOver = true;
    this.placed();
  }

  protected takePlaceOf(slot: Node): void {
    const { node, mInitParent } = this;
    if (!mInitParent) {
      node.position = slot.position;
      return;
    }
    const position = Common.toNodeSpaceAR(slot, mInitParent);
    node.moveInto(mInitParent);
    node.position = position;
  }

  protected pickUp(): void {
    this.mUnlockNode!.lock = false;
    this.mUnlockNode = null;
    this.isPutOver = false;
    this.lifted();
  }

  /** Put down in the area on a place that is not free or not its own, it leans. */
  protected lean(slot: Node): void {
    const { node } = this;
    if (!this.mIsArea) node.angle = this.initAngle;
    else if (node.angle === slot.angle) node.angle += Common.randomNumBoth(0, 1) === 1 ? TILT : -TILT;
  }

  protected sendBack(zIndex: number | null): void {
    if (!this.data?.isRecoverPos) return;
    const { node } = this;
    node.angle = this.initAngle;
    if (zIndex !== null) node.zIndex = zIndex;
    this.scheduleOnce(() => {
      const letGoAt = node.worldPosition;
      node.position = this.initPos;
      settle(node, letGoAt);
    }, 0.001);
  }
}

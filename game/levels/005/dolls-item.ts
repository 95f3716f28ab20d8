import { to, type Node, type Point, type TouchEvent } from '../../../engine';
import { settle } from '../../gameform/items/feedback';
import type { ItemData } from '../../gameform/items/item-data';
import { levelItem } from '../../gameform/items/level-item';
import { Common } from '../../script/common/common';
import { events } from '../../script/event/events';
import { FrameworkEvent } from '../../script/event/framework-event';
import { Lite } from '../../script/lite';
import { dollLook } from './doll-look';

declare module '../../../engine/scene/node' {
  interface NodeValues {
    /** Place in the row of dolls, from 1 at the left. */
    index?: number;
    /** The dolls inside this one; they have `lock` set. */
    bindNode?: Node[];
    /** The bigger doll that this one stands on. */
    upNode?: Node | null;
    isUp?: boolean;
  }
}

declare module '../../script/event/payloads' {
  interface EventPayloads {
    /** All dolls are in one. */
    Dolls_OVER: void;
  }
}

/** Where another doll was first met in this drag: from above, or from the side. */
interface Approach {
  from: Point;
  doll: Node;
}

const FLOOR = -260;
const GAP = 20;
const SPEED = 800;

const isInRow = (doll: Node): boolean => !doll.lock && !doll.isUp;

/**
 * A nesting doll. It stands on its anchor, and its number is its size: put down over a smaller one, it takes that in;
 * lifted high, it lets it out again. All others stand in one row, which makes room wherever a doll is moved.
 */
export class levelDollsItem extends levelItem {
  mMoveDirObj: Record<string, Approach> = {};
  isPutOverCanMove = true;

  override onEnable(): void {
    super.onEnable();
    events.on(FrameworkEvent.Dolls_OVER, this, () => this.moveTo({ x: 0, y: this.node.y }));
  }

  override onDisable(): void {
    super.onDisable();
    events.off(FrameworkEvent.Dolls_OVER, this);
  }

  override setData(data: ItemData): void {
    super.setData(data);
    this.isPutOverCanMove = data.isPutOverCanMove ?? false;
    this.mMoveDirObj = {};
    Object.assign(this.node, { bindNode: [], lock: false, isUp: false, upNode: null });
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.isFrozen) return;
    this.stepDown();
    super.onTouchStart(event);
    this.node.scale = 1;
    this.mMoveDirObj = {};
    this.look.hold();
  }

  override onTouchMove(event: TouchEvent): void {
    if (this.isFrozen) return;
    super.onTouchMove(event);
    for (const other of this.others) lookOf(other).lookAt(this.node);
    this.onSetMoveDir();
  }

  override onTouchEnd(event?: TouchEvent): void {
    // A doll that nested under the finger has been let go already.
    if (this.node.parent === this.parentNode) return;
    super.onTouchEnd(event);
    for (const other of this.others) lookOf(other).lookAt(null);
    if (!this.isFrozen) this.onHoming();
  }

  /** While it is dragged: nests it when it comes down on a smaller doll, and lets the row make way. */
  onSetMoveDir(): void {
    const { node, mMoveDirObj: approaches } = this;
    let isOverSmaller = false;
    for (const other of this.others.filter(isInRow)) {
      const { x, y } = this.placeOf(other);
      const overlaps = Math.abs(node.x - x) < (node.width + other.width) / 2 && node.y < y + other.height && y < node.y + node.height;
      if (overlaps) approaches[other.name] ??= { from: node.position, doll: other };
      else delete approaches[other.name];

      const approach = approaches[other.name];
      if (approach && this.isBigger(other) && this.comesDown(approach, other.height / 3)) {
        this.onTouchEnd();
        return;
      }
      isOverSmaller ||= this.isBigger(other) && Math.abs(node.x - x) < other.width / 2 && node.y > y + other.height / 3;

      const isBeside = node.y < y + other.height / 2 && node.y + node.height > y;
      const hasPassed = other.index! > node.index! ? node.x > x : node.x < x;
      const cameFromSide = !approach || Math.abs(x - approach.from.x) > Math.abs(y - approach.from.y);
      if (isBeside && hasPassed && cameFromSide) this.onChangeNodePos(true);
    }
    this.look.open(isOverSmaller);
  }

  /** Spaces the row evenly. `withSelf` keeps a place for this doll while it is in the air. */
  onChangeNodePos(withSelf: boolean): void {
    const { node } = this;
    const row = this.others.filter(isInRow);
    if (withSelf || !node.isUp) row.unshift(node);
    const places = new Map(row.map((doll) => [doll, this.placeOf(doll).x]));
    row.sort((one, other) => places.get(one)! - places.get(other)!);
    Lite.audio?.playAudio('套娃音效');
    let left = -(row.reduce((sum, { width }) => sum + width, 0) + GAP * (row.length - 1)) / 2;
    for (const [place, doll] of row.entries()) {
      doll.index = place + 1;
      if (!withSelf || doll !== node) (doll.tss as levelDollsItem).takePlace(left + doll.width / 2);
      left += doll.width + GAP;
    }
  }

  onHoming(): void {
    const met = Object.values(this.mMoveDirObj).find((approach) => !approach.doll.lock && this.comesDown(approach, approach.doll.height / 2));
    if (!met) this.look.land();
    else if (this.isBigger(met.doll)) this.takeIn(met.doll);
    else this.standOn(met.doll);
    this.onChangeNodePos(false);
  }

  override lateUpdate(): void {
    const { node, initPos } = this;
    const { upNode, bindNode } = node;
    if (upNode) {
      node.x = upNode.x;
      node.y = upNode.y + upNode.height;
    }
    if (!bindNode?.length) return;
    for (const guest of bindNode) {
      // Inside a bigger doll it keeps its own guests, however high that is lifted.
      if (!node.lock && !this.isFrozen && node.y >= initPos.y + guest.height) {
        this.letOut(guest);
        return;
      }
      guest.x = node.x;
      guest.y = node.y;
    }
  }
}

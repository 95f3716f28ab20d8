import type { Node, Point, TouchEvent } from '../../../engine';
import type { ItemData } from '../../gameform/items/item-data';
import { levelItem } from '../../gameform/items/level-item';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { boxesMeet, hasPassed, isAbove, isDownOn, isOver, type Approaches } from './approach';
import { dollLook } from './doll-look';
import { guide } from './guide';
import { isInRow, itemOf, spaceRow } from './row';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** All dolls are in one. */
    Dolls_OVER: void;
  }
}

const isBigger = (one: Node, other: Node): boolean => Number(one.name) > Number(other.name);

/**
 * A nesting doll. It stands on its anchor, and its number is its size: put down over a smaller one, it takes that in;
 * lifted high, it lets it out again. The others stand in a row, which makes room wherever a doll is moved.
 */
export class levelDollsItem extends levelItem {
  look!: dollLook;
  /** How it met other dolls in this drag, by their names. */
  mMoveDirObj: Approaches = {};
  /** Place in the row of dolls, from 1 at the left. */
  index = 0;
  /** The dolls inside this one; they have `lock` set. */
  bindNode: readonly Node[] = [];
  /** The bigger doll that this one stands on. */
  upNode: Node | null = null;
  /** Its place before the last movement of the finger; null until it moves. */
  private before: Point | null = null;

  override onEnable(): void {
    super.onEnable();
    this.look = this.node.findComponent(dollLook)!;
    events.on(FrameworkEvent.Dolls_OVER, this, () => {
      this.node.x = 0;
      this.look.rejoice();
    });
  }

  override onDisable(): void {
    super.onDisable();
    events.off(FrameworkEvent.Dolls_OVER, this);
  }

  override setData(data: ItemData): void {
    super.setData(data);
    this.mMoveDirObj = {};
    this.bindNode = [];
    this.upNode = null;
    this.node.lock = false;
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.isFrozen) return;
    const { node } = this;
    this.upNode = null;
    node.stopActions();
    super.onTouchStart(event);
    node.scale = 1;
    // Whoever takes a doll by its head lifts it no higher than the hand goes.
    const foot = node.worldPosition;
    this.grip = { x: event.location.x - foot.x, y: event.location.y - foot.y };
    this.mMoveDirObj = {};
    this.before = null;
    this.look.hold();
  }

  override onTouchMove(event: TouchEvent): void {
    if (this.isFrozen) return;
    const { node } = this;
    this.before = node.position;
    super.onTouchMove(event);
    for (const { look } of this.others) look.lookAt(node);
    this.onSetMoveDir();
  }

  override onTouchEnd(event?: TouchEvent): void {
    // One that nested under the finger has been let go already.
    if (this.node.parent === this.parentNode) return;
    super.onTouchEnd(event);
    for (const { look } of this.others) look.lookAt(null);
    if (!this.isFrozen) this.onHoming();
  }

  /** While it is dragged: comes down on a smaller doll, or passes its neighbours. */
  onSetMoveDir(): void {
    const { node, mMoveDirObj: met, row } = this;
    for (const doll of row) {
      if (boxesMeet(node, doll)) met[doll.name] ??= this.before ?? node.position;
      else delete met[doll.name];
    }
    const below = row.find((doll) => isAbove(node, doll, met[doll.name]));
    const isTaker = below !== undefined && isBigger(node, below);
    if (isTaker && isDownOn(node, below, met[below.name], below.height / 3)) {
      this.onTouchEnd();
      return;
    }
    this.look.open(isTaker);
    // Under a doll that comes down the row keeps still, or the one below would slip away.
    if (!below && row.some((doll) => hasPassed(node, doll, met[doll.name]))) this.onChangeNodePos(true);
  }

  /** Spaces the row anew. `withSelf` keeps a place for this doll, which is still in the air. */
  onChangeNodePos(withSelf: boolean): void {
    const { node, row } = this;
    if (withSelf || !this.upNode) row.push(node);
    Lite.audio?.playAudio('套娃音效');
    spaceRow(row, withSelf ? node : null);
  }

  onHoming(): void {
    const { node, mMoveDirObj: met } = this;
    const below = this.row.find((doll) => isDownOn(node, doll, met[doll.name], doll.height / 2));
    this.look.land();
    if (below && isBigger(node, below)) this.takeIn(below);
    else if (below && !this.others.some((other) => other.upNode === below)) this.standOn(below);
    const beside = below ? undefined : this.row.find((doll) => isOver(node, doll));
    this.onChangeNodePos(false);
    if (beside) this.map.view.getComponent(guide)!.correct(node, beside);
  }

  /** After all that moves: what is inside comes along, and so does one that stands on another. */
  override lateUpdate(): void {
    const { node, initPos, upNode, bindNode } = this;
    if (upNode) {
      node.x = upNode.x;
      node.y = upNode.y + upNode.height;
    }
    // One that is itself inside another, or on top of it, keeps its guests however high that is lifted.
    const isInHand = node.parent !== this.parentNode;
    for (const guest of bindNode) {
      if (isInHand && node.y >= initPos.y + guest.height) {
        this.letOut(guest);
        return;
      }
      guest.x = node.x;
      guest.y = node.y;
    }
  }

  private get others(): levelDollsItem[] {
    return (this.data?.targetNodeArr ?? []).map(itemOf);
  }

  /** Dolls inside others, or on top of them, have no place in the row to be passed or taken. */
  private get row(): Node[] {
    return (this.data?.targetNodeArr ?? []).filter(isInRow);
  }

  private takeIn(doll: Node): void {
    const { node } = this;
    for (const other of this.others) if (other.upNode === doll) other.upNode = null;
    node.position = doll.position;
    this.onChangeInitPos(doll.position);
    doll.lock = true;
    this.bindNode = [...this.bindNode, doll];
    this.look.takeIn(itemOf(doll).look);
    Lite.audio?.playAudio('套娃');
    this.count(true);
  }

  private letOut(doll: Node): void {
    doll.lock = false;
    this.bindNode = this.bindNode.filter((guest) => guest !== doll);
    this.look.letOut(itemOf(doll).look, doll);
    this.count(false);
    this.onChangeNodePos(true);
  }

  private standOn(doll: Node): void {
    this.upNode = doll;
    this.onChangeInitPos({ x: doll.x, y: doll.y + doll.height });
    this.node.position = this.initPos;
  }
}

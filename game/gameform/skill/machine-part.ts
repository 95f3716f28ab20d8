import type { Node, TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { callOut, hop, land, nudge } from '../items/feedback';
import { levelPutItem } from '../items/level-put-item';
import '../stage/events';
import './change-spri';

/** So far it has to be pulled to count as taken out, or by half its width when that is less. */
const FREE = 50;
/** A finger that moves a part no farther has only tapped it. */
const TAP = 12;
/** How far it slips aside, or hops, to call attention. */
const CALL = { aside: 36, height: 16 };
/** Until it goes in after the one that it waited for. */
const FOLLOWS = 0.25;

const isOut = (part: Node): boolean => part.getComponent(MachinePart)!.isMove;

/**
 * A part of a machine. First it is pulled out, and lies where it is let go. When all parts are clean it goes back to where
 * it came from: the part that is drawn there takes over.
 */
export class MachinePart extends levelPutItem {
  /** Itself, as it sits in the machine. */
  place!: Node;
  /** These hold it: they have to be out first. */
  heldBy: readonly Node[] = [];
  override swaps = true;
  /** It has been taken out. */
  isMove = false;
  /** The machine is being taken apart, not put together. */
  moveType = true;
  private isHeld = false;
  /** It lies on its place already, but another one has to be in before it. */
  waits = false;

  override onEnable(): void {
    super.onEnable();
    events.on('CHANGE_SPRI', this, this.setPutType);
    events.on('ON_INSTALL', this, () => this.waits && this.scheduleOnce(this.follow, FOLLOWS));
  }

  override onDisable(): void {
    super.onDisable();
    events.offAll(this);
  }

  /** Nothing small lies hidden under something large. */
  setPutType(): void {
    const { width, height } = this.node;
    this.moveType = false;
    this.showsPlace = true;
    this.onChangeInitZindex(-Math.round((width * height) / 100));
  }

  /** It can be taken out now, or goes in next. */
  get isDue(): boolean {
    if (this.isHeld) return false;
    return this.moveType ? !this.isMove && this.heldBy.every(isOut) : this.isNext;
  }

  /** Shows that it is loose: it slips out a little, on the side where it sits. */
  beckon(): void {
    if (this.moveType) nudge(this.node, this.node.x < 0 ? -CALL.aside : CALL.aside);
    else hop(this.node, CALL.height);
  }

  /** What cannot be taken yet lets the finger take what is around it. */
  override onTouchStart(event: TouchEvent): void {
    if (this.isFrozen) return;
    const holder = this.moveType && this.heldBy.find((one) => !isOut(one));
    if (holder) {
      if (!this.node.isBelow(holder)) callOut(holder);
      return;
    }
    const { x, y } = this.node.worldPosition;
    this.grip = { x: event.location.x - x, y: event.location.y - y };
    this.isHeld = true;
    this.waits = false;
    super.onTouchStart(event);
    this.node.scale = 1;
  }

  override onTouchEnd(event?: TouchEvent): void {
    if (!this.isHeld) return;
    this.isHeld = false;
    event?.stopPropagation();
    super.onTouchEnd(event);
    const { node, takenFrom } = this;
    if (this.moveType && !this.isMove && Math.hypot(node.x - takenFrom.x, node.y - takenFrom.y) < TAP) this.beckon();
  }

  override onHoming(): void {
    if (!this.moveType) {
      super.onHoming();
      return;
    }
    const { node, initPos, isMove } = this;
    const way = Math.hypot(node.x - initPos.x, node.y - initPos.y);
    if (isMove || way < Math.min(FREE, node.width / 2)) return;
    this.isMove = true;
    // From here on it doesn't go along with what it sat in.
    while (this.parentNode!.name !== 'partsNode') this.parentNode = this.parentNode!.parent;
    node.moveInto(this.parentNode!);
    events.send('TEAR_DOWN', {});
  }

  protected override isReady(): boolean {
    const isReady = super.isReady();
    this.waits = !isReady;
    return isReady;
  }

  /** Otherwise it would look as if it were in. */
  private readonly follow = (): void => {
    if (this.waits && this.isNext) land(this.node, () => super.onHoming());
  };

  protected override get places(): readonly Node[] {
    return [this.place];
  }

  protected override count(): void {
    events.send('ON_INSTALL', {});
  }
}

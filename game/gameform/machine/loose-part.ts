import { clock, type Node, type TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import type { courseMap } from '../course/course-map';
import { callOut, land, nudge } from '../items/feedback';
import { centreIn } from '../items/fits';
import { depthBySize } from '../items/geometry';
import type { ItemData } from '../items/item-data';
import { levelPutItem } from '../items/level-put-item';

/** So far it has to be pulled to count as taken out, or by half its width when that is less. */
const FREE = 50;
/** A finger that moves a part no farther has only tapped it. */
const TAP = 12;
/** How far it slips aside to show that it is loose. */
const ASIDE = 36;
/** Deeper than any part is large. */
const BEHIND = -10_000;
/** Until it goes in after the one that it waited for. */
const FOLLOWS = 0.25;

/** What lies farther away would jump there later, to everybody's surprise. */
const isNear = centreIn();

const isOut = (part: Node): boolean => part.getComponent(LoosePart)!.isOut;

/**
 * A part that is pulled out of a machine and lies about where it is let go. When it comes back as a thing to be put away, it is
 * clean, and goes from there to where it sat.
 */
export class LoosePart extends levelPutItem<courseMap> {
  /** Itself, as it sits in the machine. */
  place!: Node;
  /** These hold it: they have to be out first. */
  heldBy: readonly Node[] = [];
  override swaps = true;
  isOut = false;
  /** It lies on its place already, but another one has to be in before it. */
  waits = false;
  private isHeld = false;
  private comeOut = (): void => {};

  override onEnable(): void {
    super.onEnable();
    events.on(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, this, () => this.waits && this.scheduleOnce(this.follow, FOLLOWS));
  }

  override onDisable(): void {
    super.onDisable();
    events.offAll(this);
  }

  /** From now on it can be taken out. */
  begin(done: () => void): void {
    this.comeOut = done;
  }

  override setData(data: ItemData): void {
    super.setData(data);
    const dirt = this.node.child('dirt');
    if (dirt) dirt.active = false;
    this.showsPlace = true;
    this.findDepth();
  }

  /** What is still held stays behind what holds it. */
  private findDepth(): void {
    const isLoose = this.isGoingBack || this.isOut || this.heldBy.every(isOut);
    this.onChangeInitZindex(isLoose ? depthBySize(this.node) : BEHIND);
  }

  private get isGoingBack(): boolean {
    return this.data !== null;
  }

  override get isNext(): boolean {
    return this.isGoingBack ? super.isNext : !this.isOut && this.heldBy.every(isOut);
  }

  /** It slips out a little, on the side where it sits. */
  beckon(): void {
    nudge(this.node, this.node.x < 0 ? -ASIDE : ASIDE);
  }

  /** What is taken from a machine on its way would be left behind. */
  protected override get isFrozen(): boolean {
    return super.isFrozen || !this.parentNode!.isBelow(this.map.roleNode) || clock.now() < this.map.restsAt;
  }

  /** What cannot be taken yet lets the finger take what is around it. */
  override onTouchStart(event: TouchEvent): void {
    if (this.isFrozen) return;
    const holder = !this.isGoingBack && this.heldBy.find((one) => !isOut(one));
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
    if (this.isNext && !this.isGoingBack && Math.hypot(node.x - takenFrom.x, node.y - takenFrom.y) < TAP) this.beckon();
  }

  override onHoming(): void {
    if (this.isGoingBack) {
      super.onHoming();
      return;
    }
    const { node, initPos } = this;
    const way = Math.hypot(node.x - initPos.x, node.y - initPos.y);
    if (this.isOut || way < Math.min(FREE, node.width / 2)) return;
    this.isOut = true;
    // From here on it doesn't go along with what it sat in.
    while (this.parentNode!.getComponent(LoosePart)) this.parentNode = this.parentNode!.parent;
    node.moveInto(this.parentNode!);
    for (const part of this.parentNode!.children) part.getComponent(LoosePart)?.findDepth();
    this.comeOut();
  }

  protected override isReady(): boolean {
    const isReady = super.isReady();
    this.waits = !isReady && isNear(this.node, this.place);
    return isReady;
  }

  /** Otherwise it would look as if it were in. */
  private readonly follow = (): void => {
    if (this.waits && this.isNext) land(this.node, () => super.onHoming());
  };

  protected override get places(): readonly Node[] {
    return [this.place];
  }
}

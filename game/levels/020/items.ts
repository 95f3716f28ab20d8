import type { Node, Point, TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { callOut, follow, land } from '../../gameform/items/feedback';
import { centreIn, within } from '../../gameform/items/fits';
import { boxesOverlap } from '../../gameform/items/geometry';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { Pourer } from '../../gameform/items/pourer';
import { fade, vanish } from '../../gameform/level/moves';
import type { levelMap20 } from './map';

const CUT = { angle: -45, length: 250 };
/** The tape's half, as a part of the parcel's width. */
const TAPE = 0.36;

class BikeItem extends levelPutItem<levelMap20> {
  /** Before its turn it lies well where it is: nobody is to be reminded of it. */
  override get isCounted(): boolean {
    return super.isCounted || !this.isDue;
  }

  protected get isDue(): boolean {
    return true;
  }

  protected get left(): number {
    return this.map.itemNumTotal - this.map.itemNumCur;
  }
}

/** Let go beside its place it shakes its head: of something round, nobody would see that it leans. */
export class level20PartItem extends levelPutItem {
  override refuses = true;
}

/** Opens the parcel with one long cut. */
export class level20KnifeItem extends levelPutItem {
  box!: Node;
  /** What is cut already, as long as the hand goes on. */
  slit!: Node;
  /** Which way to cut. */
  arrows!: Node;
  /** Where the cut began. */
  mPos: Point | null = null;
  /** The finger came down here, on the parcel. */
  private pressedAt: Point | null = null;

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (this.isFrozen) return;
    this.begin(null);
    this.pressedAt = this.box.holds(event.location) ? this.node.parent!.toLocal(event.location) : null;
    this.arrows.active = true;
    follow(this.node, () => (this.node.angle = CUT.angle));
  }

  override onTouchEnd(event?: TouchEvent): void {
    super.onTouchEnd(event);
    this.begin(null);
    this.arrows.active = false;
  }

  override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    const { node, box, mPos } = this;
    if (this.isFrozen || !node.active) return;
    if (!boxesOverlap(node, box)) this.begin(null);
    else if (!mPos) this.begin(this.pressedAt ?? node.position);
    else if (Math.hypot(node.x - mPos.x, node.y - mPos.y) >= CUT.length) {
      Lite.audio?.playAudio('割破');
      vanish(node);
      this.arrows.active = false;
      events.send(FrameworkEvent.LEVEL_20_KNIFE, undefined);
    } else this.goOn(mPos);
  }

  private begin(from: Point | null): void {
    this.mPos = from;
    this.pressedAt = null;
    this.slit.active = false;
    if (from) this.goOn(from);
  }

  /** Along the tape, the slit grows with the cut. */
  private goOn(from: Point): void {
    const { node, box, slit } = this;
    const half = box.width * TAPE;
    const [start, end] = [from.x, node.x].map((x) => Math.min(half, Math.max(-half, x - box.x))) as [number, number];
    slit.active = true;
    slit.x = (start + end) / 2;
    slit.width = Math.abs(end - start);
  }
}

/** Two of a kind: each place is on a part that has to be there. */
export class level20BindItem extends BikeItem {
  override goesHome = true;

  protected override isOn(place: Node): boolean {
    const carrier = this.map.carrierOf(this.places.indexOf(place));
    if (!centreIn()(this.node, place) && !within(44)(this.node, place)) return false;
    if (!carrier.tss!.isPutOver) callOut(carrier);
    return carrier.tss!.isPutOver;
  }
}

export class level20HelmetItem extends BikeItem {
  protected override get isDue(): boolean {
    return this.map.hasRider;
  }

  /** It was laid where the rider's head is now, or on the cat before that took its seat. */
  goOn(wasOnCat: boolean): void {
    const [place] = this.places;
    const isLoose = !this.isPutOver && this.node.parent === this.parentNode;
    if (isLoose && (wasOnCat || this.isOn(place!))) land(this.node, () => this.settleIn(place!));
  }

  protected override isReady(): boolean {
    return this.map.hasRider && super.isReady();
  }

  protected override placed(): void {
    super.placed();
    this.map.wear(this.node);
  }
}

/** Opens the tank, and starts the engine when all else is done. */
export class level20KeyItem extends BikeItem {
  override goesHome = true;

  protected override get isDue(): boolean {
    return this.left === 1;
  }

  override onHoming(): void {
    const { map, node } = this;
    if (!map.canOpen || !boxesOverlap(node, map.cap)) {
      super.onHoming();
      return;
    }
    map.openTank();
    this.mIsArea = false;
    this.missed();
  }

  /** Nothing starts with an empty tank: its cap hops, for the same key opens it. */
  protected override isReady(): boolean {
    const { isDue, map } = this;
    if (!isDue && map.canOpen) callOut(map.cap);
    else if (!isDue) map.callForMissing();
    return isDue && super.isReady();
  }
}

export class level20OilItem extends BikeItem {
  override goesHome = true;

  protected override get isDue(): boolean {
    return this.map.isFuelNext && this.map.isTankOpen;
  }

  override onHoming(): void {
    const { map } = this;
    if (!this.isAtTank) this.missed();
    else if (this.isDue) this.pour();
    else {
      if (map.canOpen) map.callForKey();
      else map.callForMissing();
      this.missed();
    }
  }

  override onCountDownOver(): void {
    this.node.stopActions();
    this.getComponent(Pourer)!.stop();
    super.onCountDownOver();
  }

  private get isAtTank(): boolean {
    const spout = this.node.need('spout');
    const { cap, fuel } = this.map;
    const [from, to] = [spout.worldPosition, fuel.worldPosition];
    return Math.abs(from.x - to.x) < spout.width + cap.width && Math.abs(from.y - to.y) < spout.height + cap.height;
  }

  private pour(): void {
    this.isPutOver = true;
    this.getComponent(Pourer)!.pour(this.map.fuel, () => {
      this.map.closeTank();
      fade(this.node);
      this.count(true);
    });
  }
}

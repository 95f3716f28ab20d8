import { type Node, type Point, type TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { callOut, follow } from '../../gameform/items/feedback';
import { centreIn, within } from '../../gameform/items/fits';
import { boxesOverlap } from '../../gameform/items/geometry';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { Pourer } from '../../gameform/items/pourer';
import { fade, vanish } from '../../gameform/level/moves';
import type { levelMap20 } from './map';

const CUT = { angle: -45, length: 250 };

/** How many things are still to do when the can is wanted: the helmet and the key come after it. */
const FUEL_TURN = [2, 3];

class BikeItem extends levelPutItem {
  protected get map(): levelMap20 {
    return this.levelMap as levelMap20;
  }

  protected get left(): number {
    return this.map.itemNumTotal - this.map.itemNumCur;
  }
}

/** Opens the parcel with one long cut. */
export class level20KnifeItem extends levelPutItem {
  box!: Node;
  /** Where the cut began. */
  mPos: Point | null = null;

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.mPos = null;
    follow(this.node, () => (this.node.angle = CUT.angle));
  }

  override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    const { node, box, mPos } = this;
    if (this.isFrozen || !node.active) return;
    if (!boxesOverlap(node, box)) this.mPos = null;
    else if (!mPos) this.mPos = node.position;
    else if (Math.hypot(node.x - mPos.x, node.y - mPos.y) >= CUT.length) {
      Lite.audio?.playAudio('割破');
      vanish(node);
      events.send(FrameworkEvent.LEVEL_20_KNIFE, undefined);
    }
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

  protected override isReady(): boolean {
    return this.left === 1 && super.isReady();
  }
}

export class level20OilItem extends BikeItem {
  override goesHome = true;

  override onHoming(): void {
    const { map } = this;
    if (!this.isAtTank) this.missed();
    else if (FUEL_TURN.includes(this.left) && map.isTankOpen) this.pour();
    else {
      if (map.canOpen) callOut(map.key);
      this.missed();
    }
  }

  override onCountDownOver(): void {
    this.node.stopActions();
    this.getComponent(Pourer)!.stop();
    super.onCountDownOver();
  }

  private get isAtTank(): boolean {
    const { x, y, width, height } = this.node.need('spout').worldBox;
    const cap = this.map.cap.worldPosition;
    return cap.x > x && cap.x < x + width && cap.y > y - height && cap.y < y + height;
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

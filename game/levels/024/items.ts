import { hide, to, wait, type Node, type TouchEvent } from '../../../engine';
import { fallInto } from '../../gameform/items/fall';
import { callOut, hop, refuse, settle } from '../../gameform/items/feedback';
import { centreIn } from '../../gameform/items/fits';
import { seenOver } from '../../gameform/items/geometry';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { Contents } from './contents';
import type { levelMap24 } from './map';

/** A bin in the shade: not for this. */
const UNFIT = 0xa89ca4;
/** Seconds until what has been spilt lies still. */
const SPILT = 0.3;

/** A piece of rubbish: any bin takes it, but only its own is right. */
export class levelPutItem24 extends levelPutItem<levelMap24> {
  /** The bin that it is held over. */
  private above: Node | undefined;

  protected override get places(): readonly Node[] {
    return this.map.bins;
  }

  protected override isOn(bin: Node): boolean {
    return centreIn()(this.node, bin);
  }

  /** A bin says what it thinks before anything is dropped: one wrong thing is enough to lose. */
  override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    const bin = this.isFrozen ? undefined : this.places.find((one) => this.isOn(one));
    if (bin === this.above) return;
    this.leaveBin();
    this.above = bin;
    if (!bin) return;
    if (this.isRight(bin)) callOut(bin);
    else {
      refuse(bin);
      bin.color = UNFIT;
    }
  }

  override onTouchEnd(event?: TouchEvent): void {
    this.leaveBin();
    super.onTouchEnd(event);
  }

  private leaveBin(): void {
    if (this.above) this.above.color = 0xffffff;
    this.above = undefined;
  }

  private isRight(bin: Node): boolean {
    return bin === this.bin && this.isEmptied;
  }

  protected override settleIn(bin: Node): void {
    if (this.isRight(bin)) {
      super.settleIn(bin);
      return;
    }
    const { node } = this;
    const { scale } = node;
    const isRefused = (): void => {
      refuse(bin);
      node.active = true;
      node.scale = scale;
      this.goRight();
      settle(node, bin.need('mouth').worldPosition);
    };
    this.isPutOver = true;
    fallInto(node, bin, isRefused);
    this.map.wrongBin();
  }

  /** The wrong bin spits it out. It shows where it belongs, and what was still in it jumps: that is why. */
  protected goRight(): void {
    const rest = this.getComponent(Contents)?.spill() ?? [];
    this.map.scheduleOnce(() => rest.forEach(callOut), SPILT);
    fallInto(this.node, this.bin!);
  }

  /** Nothing is thrown away that still holds something. */
  protected get isEmptied(): boolean {
    return this.getComponent(Contents)?.isEmpty ?? true;
  }
}

/** The first touch opens it, each one after that brings something out. */
export class CartonItem extends levelPutItem24 {
  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (this.isFrozen) return;
    const flaps = this.node.need('flaps');
    if (!flaps.active) this.getComponent(Contents)!.takeOut();
    flaps.active = false;
  }
}

/** Its rice jumps when it is taken, and falls out at the end of the second touch. */
export class LunchBoxItem extends levelPutItem24 {
  private touches = 0;

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (!this.isFrozen) for (const name of ['riceLeft', 'riceRight']) hop(this.node.need(name), 18);
  }

  override onTouchEnd(event?: TouchEvent): void {
    if (!this.isFrozen) this.touches += 1;
    if (this.touches === 2) this.getComponent(Contents)!.spill();
    super.onTouchEnd(event);
  }
}

/** For the cat, wherever that is just now. */
export class FishItem extends levelPutItem24 {
  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.map.ask();
  }

  /** The cat has just looked in, and gets it. */
  protected override goRight(): void {
    this.node.moveInto(this.map.view);
    this.node.position = this.map.mouth;
    this.node.run(wait(0.25), to(0.2, { scale: 0.3 }), hide);
  }

  override onHoming(): void {
    const { map, node } = this;
    if (!seenOver(node, map.animNode)) {
      super.onHoming();
      return;
    }
    this.isPutOver = true;
    this.count(true);
    map.eatFish(node);
  }
}

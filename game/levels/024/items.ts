import { hide, to, wait, type Node, type TouchEvent } from '../../../engine';
import { fallInto } from '../../gameform/items/fall';
import { callOut, refuse, settle } from '../../gameform/items/feedback';
import { centreIn } from '../../gameform/items/fits';
import { seenOver } from '../../gameform/items/geometry';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { Contents } from './contents';
import type { levelMap24 } from './map';

/** A piece of rubbish: any bin takes it, but only its own is right. */
export class levelPutItem24 extends levelPutItem {
  protected override get places(): readonly Node[] {
    return this.room.bins;
  }

  protected override isOn(bin: Node): boolean {
    return centreIn()(this.node, bin);
  }

  protected override settleIn(bin: Node): void {
    if (bin === this.bin && this.isEmptied) {
      super.settleIn(bin);
      return;
    }
    const { node, room } = this;
    const { scale } = node;
    const isForgiven = room.wrongBin();
    const isRefused = (): void => {
      refuse(bin);
      node.active = true;
      node.scale = scale;
      if (isForgiven) this.goBack();
      else this.goRight();
      settle(node, bin.need('mouth').worldPosition);
    };
    this.isPutOver = true;
    fallInto(node, bin, isRefused);
  }

  /** It lies where it lay, and what it should have been thrown into hops: or itself, if it isn't empty. */
  private goBack(): void {
    const { node, room, bin, isEmptied } = this;
    node.moveInto(room.showItemNode);
    node.position = this.takenFrom;
    this.isPutOver = false;
    if (!isEmptied) callOut(node);
    else if (bin) callOut(bin);
    else room.ask();
  }

  /** The wrong bin spits it out. It shows where it belongs, and what was still in it. */
  protected goRight(): void {
    this.getComponent(Contents)?.spill();
    fallInto(this.node, this.bin!);
  }

  /** Nothing is thrown away that still holds something. */
  protected get isEmptied(): boolean {
    return this.getComponent(Contents)?.isEmpty ?? true;
  }

  protected get room(): levelMap24 {
    return this.levelMap as levelMap24;
  }
}

/** The first touch opens it, each one after that brings something out. */
export class CartonItem extends levelPutItem24 {
  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (this.isFrozen) return;
    const { node } = this;
    const contents = this.getComponent(Contents)!;
    const flaps = node.need('flaps');
    if (!flaps.active) contents.takeOut();
    flaps.active = false;
    node.need('peeps').active = !contents.isEmpty;
  }
}

/** At the end of the second touch its rice falls out. */
export class LunchBoxItem extends levelPutItem24 {
  private touches = 0;

  override onTouchEnd(event?: TouchEvent): void {
    if (!this.isFrozen) this.touches += 1;
    const contents = this.getComponent(Contents)!;
    if (this.touches === 2) {
      contents.spill();
      for (const rice of ['fan1', 'fan2']) this.node.need(rice).active = false;
    }
    super.onTouchEnd(event);
  }
}

/** For the cat, wherever that is just now. */
export class FishItem extends levelPutItem24 {
  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.room.ask();
  }

  /** The cat has just looked in, and gets it. */
  protected override goRight(): void {
    this.node.moveInto(this.room.view);
    this.node.position = this.room.mouth;
    this.node.run(wait(0.25), to(0.2, { scale: 0.3 }), hide);
  }

  override onHoming(): void {
    const { room, node } = this;
    if (!room.isCatOut || !seenOver(node, room.animNode)) {
      super.onHoming();
      return;
    }
    this.isPutOver = true;
    this.count(true);
    room.eatFish(node);
  }
}

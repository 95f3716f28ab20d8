import type { Node, TouchEvent } from '../../../engine';
import { within } from '../../gameform/items/fits';
import { levelPutItem, tilt } from '../../gameform/items/level-put-item';
import { pointOut } from '../../gameform/tools/guide';
import type { levelMap49 } from './map';

export const BIN = '垃圾桶_1';

/** Small on the tray, and large where it stands and takes rubbish. Out of its turn nobody may touch it. */
export class Bin extends levelPutItem<levelMap49> {
  place!: Node;
  override fits = within(50);
  override fixed = true;
  override upright = true;
  private isHeld = false;

  override start(): void {
    this.schedule(this.beckon, 0.3);
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.isFixed || this.isFrozen) return;
    super.onTouchStart(event);
    this.isHeld = true;
    this.beckon();
    if (this.isDue) pointOut(this.place);
  }

  override onTouchEnd(event?: TouchEvent): void {
    if (!this.isHeld) return;
    this.isHeld = false;
    super.onTouchEnd(event);
  }

  override onHoming(): void {
    if (this.isDue) super.onHoming();
    else {
      this.goHome();
      this.map.onErrorGameOver();
    }
  }

  /** Beside its place. */
  protected override lean(): void {
    this.node.angle = tilt();
  }

  protected override get places(): readonly Node[] {
    return [this.place];
  }

  protected override placed(): void {
    this.place.active = false;
    super.placed();
  }

  private get isDue(): boolean {
    return !this.isPutOver && this.map.isTurnOf(BIN);
  }

  private readonly beckon = (): void => {
    this.node.child('due')!.active = this.isDue && !this.isHeld;
  };
}

/** It needs no aim, but nobody may touch it before all doors are open. */
export class Rubbish extends levelPutItem<levelMap49> {
  override goesHome = true;

  override onHoming(): void {
    if (this.map.byHand.stepFor(this.node)) super.onHoming();
    else {
      // Whoever brings it to the bin on the tray would never find it again below that.
      this.goHome();
      this.map.onErrorGameOver();
    }
  }

  protected override isOn(bin: Node): boolean {
    return within(140)(this.node, bin);
  }
}

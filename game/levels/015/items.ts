import type { Node, TouchEvent } from '../../../engine';
import { centreLiesIn } from '../../gameform/items/geometry';
import { refuse } from '../../gameform/items/feedback';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { Pourer } from '../../gameform/items/pourer';
import type { levelMap15 } from './map';

/** As soon as it stands beside both cups it stays there, and a touch fills one of them. */
export class PotItem extends levelPutItem<levelMap15> {
  override onTouchStart(event: TouchEvent): void {
    if (this.isReadyToPour) this.pour();
    else super.onTouchStart(event);
  }

  override onCountDownOver(): void {
    this.node.stopActions();
    this.getComponent(Pourer)!.stop();
    super.onCountDownOver();
  }

  get isReadyToPour(): boolean {
    return this.isPutOver && this.map.cups.every(({ tss }) => tss!.isPutOver);
  }

  /** As long as a cup is empty, it can call attention. */
  override get isCounted(): boolean {
    return this.isPutOver && !this.map.emptyCup;
  }

  protected override get isFixed(): boolean {
    return this.isReadyToPour || super.isFixed;
  }

  private pour(): void {
    const pourer = this.getComponent(Pourer)!;
    const cup = this.map.emptyCup;
    if (!cup || pourer.isPouring || this.isFrozen) return;
    // It may be leaning just now.
    this.node.stopActions();
    this.node.angle = 0;
    pourer.pour(cup.need('tea'), () => this.count(true));
  }
}

/** Stays on the first cake without one that it is laid on, and is carried along with that. */
export class FlowerItem extends levelPutItem<levelMap15> {
  override fixed = true;

  protected override get places(): readonly Node[] {
    return this.map.cakes.map((cake) => cake.need('cake_g'));
  }

  protected override isOn(hollow: Node): boolean {
    return centreLiesIn(this.node, hollow.parent!);
  }

  protected override settleIn(hollow: Node): void {
    this.into = hollow.parent;
    super.settleIn(hollow);
    hollow.active = false;
  }

  /** One for each cake is enough. */
  protected override missed(): void {
    super.missed();
    if (!this.places.some((hollow) => this.isOn(hollow))) return;
    this.node.position = this.takenFrom;
    refuse(this.node);
  }
}

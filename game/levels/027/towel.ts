import type { Node, TouchEvent } from '../../../engine';
import { ClothItem } from '../../gameform/items/cloth-item';
import { callOut } from '../../gameform/items/feedback';
import { Aims } from '../../gameform/tools/aims';
import { shownShare } from '../../gameform/tools/layer';
import type { levelMap27 } from './map';

/** Of a stain that counts as gone, in percent. */
const TRACE = 5;
/** Seconds in which one sees what is left. */
const SHOWN = 1.6;
/** Until it hangs still, and what was as good as gone is gone. */
const SETTLES = 0.5;

/** Belongs on its hook like anything else, but before that it wipes the walls clean. */
export class level27TicketItem extends ClothItem<levelMap27> {
  private readonly aims = new Aims();

  /** A trace is easily overlooked: what is left is ringed until the towel gets there. */
  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (this.takenAt) this.aims.show(this.stains);
  }

  override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    this.aims.drop((goal) => goal.holds(this.node.worldPosition));
  }

  override onTouchEnd(event?: TouchEvent): void {
    this.aims.clear();
    super.onTouchEnd(event);
  }

  /** Hung up last of all: whoever thinks that all is done sees at once what is not. */
  protected override placed(): void {
    super.placed();
    this.scheduleOnce(() => this.map.callTowel(), SETTLES);
  }

  /** On its hook too early: it calls, and shows what it is still needed for. */
  callBack(): void {
    callOut(this.node);
    this.aims.show(this.stains);
    this.scheduleOnce(() => !this.takenAt && this.aims.clear(), SHOWN);
  }

  /** Lost with the towel in the hand. */
  override onCountDownOver(): void {
    this.aims.clear();
    super.onCountDownOver();
  }

  protected override get stains(): readonly Node[] {
    return this.map.stains;
  }

  protected override isGone(stain: Node): boolean {
    return shownShare(stain) <= TRACE;
  }

  protected override wiped(): void {
    this.count(true);
  }
}

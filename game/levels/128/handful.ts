import type { Node, TouchEvent } from '../../../engine';
import { levelPutItem } from '../../gameform/items/level-put-item';

/** What lies so near to one another is a heap. */
const NEAR = 60;

/** Beads lie in small heaps: whoever takes one has all of its heap in the hand. */
export class Handful extends levelPutItem {
  /** What came along with it, as long as it is held. */
  private others: readonly Handful[] = [];
  /** What it came along with. */
  private first: Handful | null = null;

  override onTouchStart(event: TouchEvent): void {
    const heap = this.heap;
    this.take(event, this);
    if (this.takenAt) this.others = heap;
    for (const one of this.others) one.take(event, this);
  }

  override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    for (const one of this.others) one.onTouchMove(event);
  }

  override onTouchEnd(event?: TouchEvent): void {
    const { others } = this;
    this.others = [];
    super.onTouchEnd(event);
    for (const one of others) one.onTouchEnd(event);
  }

  override takeBack(): void {
    super.takeBack();
    for (const one of this.others) one.takeBack();
  }

  /** All of them go where the finger was, though some hang over the rim. */
  protected override isOn(place: Node): boolean {
    return this.first?.isPutOver || super.isOn(place);
  }

  private take(event: TouchEvent, first: Handful): void {
    const [at, middle] = [this.node.worldPosition, first.node.worldPosition];
    this.first = first === this ? null : first;
    this.grip = { x: middle.x - at.x, y: middle.y - at.y };
    super.onTouchStart(event);
  }

  private get heap(): readonly Handful[] {
    const { x, y, parent } = this.node;
    return parent!.children
      .filter((one) => one !== this.node && Math.hypot(one.x - x, one.y - y) < NEAR)
      .flatMap((one) => one.getComponent(Handful) ?? [])
      .filter(({ isPutOver }) => !isPutOver);
  }
}

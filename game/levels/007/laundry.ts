import { backOut, to, type Node, type Point } from '../../../engine';
import { Lite } from '../../core/lite';
import { Basket } from '../../gameform/storage/basket';
import { vanish } from '../../gameform/level/moves';

/** How far things rise above the basket: farther where the level is shown small. */
const RISE = { usual: 120, small: 200, smallBelow: 0.9 };
const CAT_RISES = 88;

/** Laundry: each piece has a home of its own beside the basket, and under the last one sits the cat. */
export class Laundry extends Basket {
  cat!: Node;

  /** Clothes hang high, the book lies aside, all else is just above the basket. */
  protected override homeOf({ name, height, worldPosition }: Node): Point {
    const { x, y } = this.showItemNode.toLocal(worldPosition);
    if (name.includes('clothing')) return { x, y: 300 - height / 2 };
    if (name.includes('specialBook')) return { x: x - 100, y: 80 - height / 2 };
    const { usual, small, smallBelow } = RISE;
    return { x, y: y + (Lite.myGame.view_scale < smallBelow ? small : usual) };
  }

  protected override gaveOut(): void {
    if (!this.isEmpty) return;
    vanish(this.node, 0.3);
    this.cat.run(to(0.5, { y: this.cat.y + CAT_RISES }, backOut));
  }
}

import { backOut, to, type Node } from '../../../engine';
import { Basket } from '../../gameform/storage/basket';
import { vanish } from '../../gameform/level/moves';

const CAT_RISES = 88;

/** Laundry: under the last piece sits the cat. */
export class Laundry extends Basket {
  cat!: Node;

  protected override gaveOut(): void {
    if (!this.isEmpty) return;
    vanish(this.node, 0.3);
    this.cat.run(to(0.5, { y: this.cat.y + CAT_RISES }, backOut));
  }
}

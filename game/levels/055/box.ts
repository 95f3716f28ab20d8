import { backOut, to } from '../../../engine';
import { Basket } from '../../gameform/storage/basket';

/** Out of every screen, to the left. */
const AWAY = 1400;

/** A moving box. When what belongs to the kitchen itself is out, the box makes room until all that is fitted. */
export class MovingBox extends Basket {
  private home = 0;

  override onLoad(): void {
    super.onLoad();
    this.home = this.node.x;
  }

  comeBack(): void {
    this.node.stopActions();
    this.node.run(to(1, { x: this.home }, backOut));
  }

  protected override gaveOut(): void {
    super.gaveOut();
    if (this.cameOut === this.first.length) this.node.run(to(1, { x: this.home - AWAY }));
  }
}

import { backOut, screen, to, type Node, type Point } from '../../../engine';
import { Basket } from '../../gameform/storage/basket';
import { WAY } from './wide-view';

/** Out of every screen, to the left. */
const AWAY = 1400;
/** What stays free beside and below the things that lie about. */
const MARGIN = 36;
const EDGE = 6;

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

  /** All the floor before the box that is seen from both ends of the kitchen: some screens show more of it than others. */
  protected override homeOf(thing: Node): Point {
    const { width, narrowness } = screen;
    const depth = this.mask.worldPosition.y / narrowness - EDGE;
    this.room = { at: [0, -depth / 2], size: [width / narrowness - WAY - 2 * MARGIN, depth] };
    return super.homeOf(thing);
  }

  protected override gaveOut(): void {
    super.gaveOut();
    if (this.cameOut === this.first.length) this.node.run(to(1, { x: this.home - AWAY }));
  }
}

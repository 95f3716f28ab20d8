import { DESIGN, Fitted, screen } from '../../../engine';

/** As wide as the screen, in a view that shrinks on narrow ones. */
export class FullWidth extends Fitted {
  fit(): void {
    this.node.width = Math.max(DESIGN.width, screen.width);
  }
}

import { Fitted, screen } from '../../../engine';

/** Moves in from the right where its place lies beyond the edge: on a screen that is almost square. */
export class InSight extends Fitted {
  private ownX = 0;

  override onLoad(): void {
    this.ownX = this.node.x;
  }

  fit(): void {
    this.node.x = Math.min(this.ownX, screen.width / 2 - screen.safe.right - this.node.width / 2);
  }
}

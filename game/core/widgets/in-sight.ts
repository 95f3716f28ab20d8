import { Component, screen } from '../../../engine';

/** Moves in from the right where its place lies beyond the edge: on a screen that is almost square. */
export class InSight extends Component {
  private ownX = 0;
  private unfollow = (): void => {};

  override onLoad(): void {
    this.ownX = this.node.x;
  }

  override onEnable(): void {
    const fit = (): void => void (this.node.x = Math.min(this.ownX, screen.width / 2 - screen.safe.right - this.node.width / 2));
    this.unfollow = screen.onResize(fit);
    fit();
  }

  override onDisable(): void {
    this.unfollow();
  }
}

import { Component, DESIGN, screen } from '../../../engine';

/** As wide as the screen, in a view that shrinks on narrow ones. */
export class FullWidth extends Component {
  private unfollow = (): void => {};

  override onEnable(): void {
    const widen = (): void => void (this.node.width = Math.max(DESIGN.width, screen.width));
    this.unfollow = screen.onResize(widen);
    widen();
  }

  override onDisable(): void {
    this.unfollow();
  }
}

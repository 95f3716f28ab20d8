import { Component, screen } from '../../../engine';

/** A picture as high as the screen and wider than most: on a screen that is wider still it grows until it covers it. */
export class Backdrop extends Component {
  private unfollow = (): void => {};

  override onEnable(): void {
    const cover = (): void => void (this.node.scale = Math.max(1, screen.width / this.node.width));
    this.unfollow = screen.onResize(cover);
    cover();
  }

  override onDisable(): void {
    this.unfollow();
  }
}

import { Component, screen } from '../../../engine';

/** Shrinks what must be seen whole on windows narrower than the design, also when a phone is turned. */
export class FitView extends Component {
  private ownScale = 1;
  private unfollow = (): void => {};

  override onLoad(): void {
    this.ownScale = this.node.scale;
  }

  override onEnable(): void {
    const fit = (): void => void (this.node.scale = this.ownScale * screen.narrowness);
    this.unfollow = screen.onResize(fit);
    fit();
  }

  override onDisable(): void {
    this.unfollow();
  }
}

import { Component } from '../scene/component';
import { screen } from '../screen';

/** Fits the screen, also when a window is resized or a phone turned. */
export abstract class Fitted extends Component {
  private unfollow = (): void => {};

  override onEnable(): void {
    this.unfollow = screen.onResize(() => this.fit());
    this.fit();
  }

  override onDisable(): void {
    this.unfollow();
  }

  abstract fit(): void;
}

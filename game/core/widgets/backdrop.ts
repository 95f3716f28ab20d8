import { Fitted, screen } from '../../../engine';

/** A picture as high as the screen and wider than most: on a screen that is wider still it grows until it covers it. */
export class Backdrop extends Fitted {
  fit(): void {
    this.node.scale = Math.max(1, screen.width / this.node.width);
  }
}

import { Fitted, screen } from '../../../engine';

/** Shrinks what must be seen whole on windows narrower than the design. */
export class FitView extends Fitted {
  private ownScale = 1;

  override onLoad(): void {
    this.ownScale = this.node.scale;
  }

  fit(): void {
    this.node.scale = this.ownScale * screen.narrowness;
  }
}

import { Component, type Action } from '../../../engine';

/** Something that its node does as long as it is shown: a cloud drifts, a lamp swings. */
export class Lively extends Component {
  does: Action | null = null;

  override start(): void {
    if (this.does) this.node.run(this.does);
  }
}

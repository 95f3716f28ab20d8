import { Component } from '../../../engine';

/** Gives its node a fixed place in the drawing order when the level starts. */
export class levelZindex extends Component {
  int = 0;

  override start(): void {
    this.node.zIndex = this.int;
  }
}

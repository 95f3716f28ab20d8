import { Component, type Action, type Animated, type Running } from '../../../engine';

/** How its node comes in, each time it is shown. */
export class Entrance extends Component {
  from: Animated = {};
  does: Action | null = null;
  private running: Running | null = null;

  override onEnable(): void {
    const { scale, ...start } = this.from;
    // At once: the frame in which it is shown must not know how it ends.
    if (scale !== undefined) this.node.scale = scale;
    Object.assign(this.node, start);
    if (this.does) this.running = this.node.run(this.does);
  }

  override onDisable(): void {
    if (this.running) this.running.stopped = true;
  }
}

import { Component, forever, to } from '../../../engine';

/** Breathes for ever. */
export class ScaleNode extends Component {
  override onEnable(): void {
    this.node.run(forever(to(0.5, { scale: 1.1 }), to(0.5, { scale: 1 })));
  }

  override onDisable(): void {
    this.node.stopActions();
    this.node.scale = 1;
  }
}

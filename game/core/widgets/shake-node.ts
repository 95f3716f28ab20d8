import { by, Component, forever, to } from '../../../engine';

/** Wobbles and pulses for ever, to be noticed. */
export class shakeNode extends Component {
  override start(): void {
    this.node.stopActions();
    this.node.run(
      forever(by(0.3, { angle: 10 }), by(0.6, { angle: -20 }), by(0.3, { angle: 10 }), to(0.3, { scale: 0.8 }), to(0.3, { scale: 1 })),
    );
  }
}

import { by, Component, forever, to } from '../../../engine';

const SHAKE = forever(by(0.3, { angle: 10 }), by(0.6, { angle: -20 }), by(0.3, { angle: 10 }), to(0.3, { scale: 0.8 }), to(0.3, { scale: 1 }));

/** Calls attention to its node for as long as it is shown. */
export class shakeNode extends Component {
  override start(): void {
    this.node.stopActions();
    this.node.run(SHAKE);
  }
}

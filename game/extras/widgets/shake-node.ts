import { by, Component, forever, wait } from '../../../engine';

const SWING = 0.1;

/** Wobbles, rests, and wobbles again. */
export class ShakeNode extends Component {
  /** Degrees to each side. */
  shakeNum = 30;
  /** Seconds between two wobbles. */
  delayTime = 1;

  override onEnable(): void {
    const swings = [1, -2, 2, -2, 2, -1].map((share) => by(SWING, { angle: share * this.shakeNum }));
    this.node.run(forever(wait(this.delayTime), ...swings));
  }

  override onDisable(): void {
    this.node.stopActions();
    this.node.angle = 0;
  }
}

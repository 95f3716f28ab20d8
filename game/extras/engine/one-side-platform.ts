import { Component, PhysicsBody, type BodyTouch } from '../../../engine';

/** Units per second: whoever comes down faster lands, whoever rises faster passes. */
const FAST = 32;
/** So far below its upper edge a body still stands on it. */
const EDGE = 3.2;

/** A platform that bears what comes from above, and lets through what comes from below. */
export class OneSidePlatform extends Component {
  override onLoad(): void {
    this.getComponent(PhysicsBody)!.blocks = (touches) => touches.some((touch) => this.bears(touch));
  }

  private bears({ at, speed }: BodyTouch): boolean {
    const { box } = this.node;
    return speed.y < -FAST || (speed.y < FAST && at.y > box.y + box.height - EDGE);
  }
}

import { Component, PhysicsBody, type BodyShape, type BodyTouch } from '../../../engine';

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
    return speed.y < -FAST || (speed.y < FAST && at.y > this.top - EDGE);
  }

  private get top(): number {
    const { shapes } = this.getComponent(PhysicsBody)!;
    const { y, height } = this.node.box;
    return shapes.length > 0 ? Math.max(...shapes.map(topOf)) : y + height;
  }
}

function topOf(shape: BodyShape): number {
  const middle = shape.at?.y ?? 0;
  if ('box' in shape) return middle + shape.box[1] / 2;
  if ('circle' in shape) return middle + shape.circle;
  return middle + Math.max(...shape.polygon.map(([, y]) => y));
}

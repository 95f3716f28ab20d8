import { call, change, Component, sineInOut, type Node } from '../../../engine';
import { depth } from './sizes';

/** A full pool ends a little below its edge. */
const BRIM = 0.9;
/** Below this height, the floor shows through more and more. */
const SHALLOW = 0.25;

/** Water that stands in the pool. Its surface hangs from the horizon: drawn out farther, it lies deeper. */
export class level35PumpingItem extends Component {
  surface!: Node;
  /** From 0, the floor, to 1. */
  private height = 0;
  private goal = 0;

  /** Rises or sinks to a height. Who asks for the same again doesn't hold it up. */
  flow(height: number, seconds: number, done = (): void => {}): void {
    if (height === this.goal) return;
    this.goal = height;
    const { node } = this;
    const end = (): void => {
      node.active = height > 0;
      done();
    };
    node.active = true;
    node.stopActions();
    node.run(
      change(seconds, this.height, height, (value) => this.rest(value), sineInOut),
      call(end),
    );
  }

  stand(height: number): void {
    this.goal = height;
    this.rest(height);
  }

  private rest(height: number): void {
    this.height = height;
    this.surface.scaleY = 1 + depth * (1 - height * BRIM);
    this.surface.opacity = 255 * Math.min(1, height / SHALLOW);
  }
}

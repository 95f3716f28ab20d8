import type { Node } from '../scene/node';
import type { Point } from '../scene/matrix';

export type TouchType = 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel';

/** One finger's news. It climbs from the touched node to its ancestors until stopped. */
export class TouchEvent {
  currentTarget: Node;
  stopped = false;

  constructor(
    readonly type: TouchType,
    readonly finger: number,
    readonly target: Node,
    /** From the screen's lower left corner, in design units. */
    readonly location: Point,
    readonly previous: Point,
  ) {
    this.currentTarget = target;
  }

  /** The way here from where it was last told of, in steps of at most so many units: a fast finger leaps. */
  along(step: number): Point[] {
    const { location, previous } = this;
    const [dx, dy] = [location.x - previous.x, location.y - previous.y];
    const steps = Math.max(1, Math.ceil(Math.hypot(dx, dy) / step));
    return Array.from({ length: steps }, (_, index) => {
      const part = (index + 1) / steps;
      return { x: previous.x + dx * part, y: previous.y + dy * part };
    });
  }

  stopPropagation(): void {
    this.stopped = true;
  }

  /** Nobody let go where a touch was cancelled with the finger still there: a call has come, or another finger. */
  get isLetGo(): boolean {
    return this.type === 'touchend' || (this.type === 'touchcancel' && !this.target.holds(this.location));
  }
}

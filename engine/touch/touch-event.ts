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

  stopPropagation(): void {
    this.stopped = true;
  }
}

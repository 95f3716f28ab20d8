import { Component } from '../../../engine';
import type { UIScrollSelectNew } from '../../core/selector/ui-scroll-select-new';

/** From here on a part is on its way out of sight, and there it is gone. */
const FADES = { from: 165, to: 215 };

/** On the wheel's content: parts come into sight at one end of it and leave at the other. */
export class WheelWindow extends Component {
  wheel!: UIScrollSelectNew;

  override lateUpdate(): void {
    for (const part of this.node.children) {
      const left = (FADES.to - Math.abs(part.y)) / (FADES.to - FADES.from);
      part.opacity = Math.round(255 * Math.min(1, Math.max(0, left)));
      // A finger that turns the wheel may hold on to a part that has left.
      part.active = left > 0 || (part.active && this.wheel.isTouching);
    }
  }
}

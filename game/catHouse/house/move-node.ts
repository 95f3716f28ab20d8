import { by, Component, forever, sineOut, type Easing } from '../../../engine';
import { Common } from '../../core/common/common';

const HEIGHT = 20;
const sineIn: Easing = (part) => 1 - sineOut(1 - part);

/** Sways up and down for ever, half of them upward first. */
export class MoveNode extends Component {
  override start(): void {
    const way = Common.randomNumBoth(0, 1) === 1 ? HEIGHT : -HEIGHT;
    this.node.stopActions();
    this.node.run(forever(by(1, { y: way }, sineOut), by(1, { y: -way }, sineIn), by(1, { y: -way }, sineOut), by(1, { y: way }, sineIn)));
  }
}

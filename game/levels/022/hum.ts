import { by, Component, forever, sineInOut, to, type Node } from '../../../engine';
import { reveal } from '../../gameform/level/moves';

/** The needle, from wet to dry. */
const DRY = { angle: -52, seconds: 1.4 };

/** On the light of the running cabinet: it trembles a little, and the gauge turns from wet to dry. */
export class Hum extends Component {
  needle!: Node;
  cabinet!: Node;

  override onEnable(): void {
    reveal(this.node, 0.6);
    this.needle.run(to(DRY.seconds, { angle: DRY.angle }, sineInOut));
    this.cabinet.run(forever(by(0.04, { x: 1.2 }), by(0.04, { x: -1.2 })));
  }
}

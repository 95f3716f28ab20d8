import { backOut, Component, to, type Node } from '../../../engine';
import { Common } from '../../core/common/common';
import { Lite } from '../../core/lite';
import { pointLiesIn } from '../../gameform/items/geometry';
import { levelPutItem, tilt } from '../../gameform/items/level-put-item';

/** Rubbish. In the car it stays where it is let go; anywhere else the bin gets it. */
export class level54PutItem extends levelPutItem {
  car!: Node;

  override upright = true;

  /** Where it is let go in the car. */
  protected override lean(): void {
    this.node.angle = tilt();
  }

  protected override isOn(_bin: Node): boolean {
    const { car } = this;
    return !pointLiesIn(this.node, Common.toNodeSpaceAR(car, this.node.parent), car);
  }
}

/** Nobody can leave it alone. */
export class level54Trumpet extends Component {
  override start(): void {
    this.node.events.on('touchstart', this.honk, this);
  }

  private honk(): void {
    Lite.audio?.playAudio('汽车喇叭声');
    this.node.stopActions();
    this.node.run(to(0.06, { scale: 0.9 }), to(0.25, { scale: 1 }, backOut));
  }
}

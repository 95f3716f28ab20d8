import { backOut, Component, to, type Node, type Point, type TouchEvent } from '../../../engine';
import { Common } from '../../core/common/common';
import { Lite } from '../../core/lite';
import { pointLiesIn } from '../../gameform/items/geometry';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { TearDown1 } from '../../gameform/stage/tear-down';

/** Rubbish. In the car it stays where it is let go; anywhere else the bin gets it. */
export class level54PutItem extends levelPutItem {
  car!: Node;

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

/** In units of the screen. */
const PULL = 24;

/** A seat: it comes off with a tap, and for those who pull at it. */
export class Tear54Down1 extends TearDown1 {
  private heldAt: Point = { x: 0, y: 0 };

  override onTearDown(): void {
    super.onTearDown();
    this.node.events.on('touchstart', ({ location }) => (this.heldAt = location), this);
    this.node.events.on('touchmove', this.onPull, this);
  }

  override onClick(): void {
    for (const type of ['touchstart', 'touchmove']) this.node.events.off(type, undefined, this);
    super.onClick();
  }

  private onPull({ location: { x, y } }: TouchEvent): void {
    if (Math.hypot(x - this.heldAt.x, y - this.heldAt.y) > PULL) this.onClick();
  }
}

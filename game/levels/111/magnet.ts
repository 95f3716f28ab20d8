import { Component, type Node } from '../../../engine';
import { water } from './sizes';

/** So much of the way to the other half in a sixtieth of a second. */
const PULL = 0.3;

/** The half of a magnetic brush that is inside: it goes with the other one, as long as that is on the glass. */
export class InnerMagnet extends Component {
  outer!: Node;

  override update(dt: number): void {
    const { node, outer } = this;
    if (!outer.awake) return;
    const { x, y } = node.parent!.toLocal(outer.worldPosition);
    const [width, height] = water;
    if (Math.abs(x) > width / 2 || Math.abs(y) > height / 2) return;
    const share = 1 - (1 - PULL) ** (dt * 60);
    node.x += (x - node.x) * share;
    node.y += (y - node.y) * share;
  }
}

import { Component, type Node, type Point } from '../../../engine';
import { follow } from '../../gameform/items/feedback';
import { fade } from '../../gameform/level/moves';

/** So far it is carried before the tweezers let go of it. */
const FAR = 100;

/** A stone that the tweezers have got hold of: it comes along until it is well out, or they are laid down. */
export class Gripped extends Component {
  private tweezers!: Node;
  private view!: Node;
  private from: Point = { x: 0, y: 0 };
  /** Where it was last: tweezers that have done all lie at home at once. */
  private at: Point = this.from;

  by(tweezers: Node, view: Node): void {
    const { node } = this;
    Object.assign(this, { tweezers, view, from: node.worldPosition, at: node.worldPosition });
    follow(node, () => {
      node.moveInto(tweezers);
      Object.assign(node, { position: tweezers.need('trigger').position, zIndex: -1 });
    });
    tweezers.events.on(['touchend', 'touchcancel'], this.drop, this);
  }

  override update(): void {
    this.at = this.node.worldPosition;
    if (Math.hypot(this.at.x - this.from.x, this.at.y - this.from.y) >= FAR) this.drop();
  }

  private drop(): void {
    const { node, tweezers, view } = this;
    this.enabled = false;
    tweezers.events.offAll(this);
    node.moveInto(view);
    Object.assign(node, { position: view.toLocal(this.at), zIndex: 1 });
    fade(node);
  }
}

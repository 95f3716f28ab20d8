import { Component, type Node } from '../../../engine';
import { settle } from '../../gameform/items/feedback';

/**
 * What is in a thing, and comes out one after the other. Where each will lie, it waits unseen; a child of the thing that bears
 * its name is what shows of it until then.
 */
export class Contents extends Component {
  things: readonly Node[] = [];
  private out = 0;

  override onLoad(): void {
    for (const thing of this.things) thing.active = false;
  }

  get isEmpty(): boolean {
    return this.out === this.things.length;
  }

  /** Answers what was still in it. */
  spill(): readonly Node[] {
    const rest = this.things.slice(this.out);
    while (!this.isEmpty) this.takeOut();
    return rest;
  }

  takeOut(): void {
    const thing = this.things[this.out];
    if (!thing) return;
    this.out += 1;
    thing.active = true;
    const shown = this.node.child(thing.name);
    if (shown) shown.active = false;
    settle(thing, this.node.worldPosition);
  }
}

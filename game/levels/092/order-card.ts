import { Component } from '../../../engine';
import { hop } from '../../gameform/items/feedback';
import { fade, reveal } from '../../gameform/level/moves';

const SHOWN = 3;

/** What a customer wants. Whoever serves has to remember it: the card soon goes. */
export class OrderCard extends Component {
  write(meat: number): void {
    const { node } = this;
    for (const [index, sign] of node.children.entries()) {
      sign.need('signMeat').active = index < meat;
      sign.need('signGreens').active = index >= meat;
    }
    node.stopActions();
    reveal(node, 0.2);
    hop(node, 16);
    this.scheduleOnce(this.putAway, SHOWN);
  }

  readonly putAway = (): void => {
    if (this.node.active) fade(this.node, 0.3);
  };
}

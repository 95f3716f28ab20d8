import { Component, type Node } from '../../../engine';
import { hop } from '../../gameform/items/feedback';
import { fade, reveal } from '../../gameform/level/moves';

const SHOWN = 3;
const SIGNS = { meat: 'signMeat', greens: 'signGreens' } as const;

/** Nobody orders rice. */
export type Ordered = keyof typeof SIGNS;

/** What a customer wants. Whoever serves has to remember it: the card soon goes. */
export class OrderCard extends Component {
  write(meat: number): void {
    const { node } = this;
    for (const [index, sign] of node.children.entries()) {
      sign.need(SIGNS.meat).active = index < meat;
      sign.need(SIGNS.greens).active = index >= meat;
    }
    node.stopActions();
    reveal(node, 0.2);
    hop(node, 16);
    this.scheduleOnce(this.putAway, SHOWN);
  }

  /** What stands on it for one kind. */
  signs(kind: Ordered): readonly Node[] {
    return this.node.children.map((sign) => sign.need(SIGNS[kind])).filter(({ active }) => active);
  }

  readonly putAway = (): void => {
    if (this.node.active) fade(this.node, 0.3);
  };
}

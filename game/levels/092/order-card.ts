import { Component, to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { hop } from '../../gameform/items/feedback';
import { fade, reveal } from '../../gameform/level/moves';

const SHOWN = 3;
const SIGNS = { meat: 'signMeat', greens: 'signGreens' } as const;

/** Nobody orders rice. */
export type Ordered = keyof typeof SIGNS;

/** What a customer wants. Whoever serves has to remember it: the card soon goes, and shows how soon. */
export class OrderCard extends Component {
  holder!: Node;
  /** Runs out. */
  time!: Node;

  write(meat: number): void {
    const { node, holder, time } = this;
    for (const [index, sign] of holder.children.entries()) {
      sign.need(SIGNS.meat).active = index < meat;
      sign.need(SIGNS.greens).active = index >= meat;
    }
    node.stopActions();
    Lite.audio?.playAudio('btnClick');
    reveal(node, 0.2);
    hop(node, 16);
    time.scaleX = 1;
    time.run(to(SHOWN, { scaleX: 0 }));
    this.scheduleOnce(this.putAway, SHOWN);
  }

  /** What stands on it for one kind. */
  signs(kind: Ordered): readonly Node[] {
    return this.holder.children.map((sign) => sign.need(SIGNS[kind])).filter(({ active }) => active);
  }

  readonly putAway = (): void => {
    if (this.node.active) fade(this.node, 0.3);
  };
}

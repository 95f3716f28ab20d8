import { backOut, Component, to, wait, type Label, type Node } from '../../../engine';
import type { EQUALS, Operator } from './problem';

const SIGNS = ['0', '1', '2', '3'];

/** One place in a row of the worksheet: a number, a sign, or what the player answers. */
export class numberItem extends Component {
  numLabel!: Label;
  /** The teacher's tick. */
  gou!: Node;

  write(text: string, ink: number): void {
    this.numLabel.text = text;
    this.numLabel.node.color = ink;
  }

  showSign(sign: Operator | typeof EQUALS, ink: number): void {
    for (const name of SIGNS) {
      const picture = this.node.need(name);
      picture.active = name === String(sign);
      picture.color = ink;
    }
  }

  /** `late` seconds from now. */
  tick(late: number): void {
    const { gou } = this;
    gou.active = true;
    gou.scale = 0;
    gou.run(wait(late), to(0.2, { scale: 0.7 }, backOut));
  }
}

import { call, Component, easeIn, hide, sineInOut, to, wait, type Node } from '../../../engine';
import { hush, playOn } from '../../core/audio/loop';

const SECONDS = { prints: 0.8, read: 2.5, opens: 0.5 };
const PAPER = 85;
const APART = 500;

/** The shop is still shut when an order comes in. */
export class ShopFront extends Component {
  top!: Node;
  bottom!: Node;
  bg!: Node;
  /** The order, in its printer. */
  xiaopiao!: Node;

  frontLayerAnim(): void {
    const { xiaopiao } = this;
    playOn(this.node, '外卖订单');
    xiaopiao.run(
      to(SECONDS.prints, { y: xiaopiao.y + PAPER }, sineInOut),
      wait(SECONDS.read),
      call(() => this.open()),
    );
  }

  private open(): void {
    const { top, bottom, bg, node } = this;
    hush(this.node);
    top.run(to(SECONDS.opens, { y: top.y + APART }, easeIn(2)));
    bottom.run(to(SECONDS.opens, { y: bottom.y - APART }, easeIn(2)));
    bg.run(to(SECONDS.opens, { opacity: 0 }));
    node.run(wait(SECONDS.opens), hide);
  }
}

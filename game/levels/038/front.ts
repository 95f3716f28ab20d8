import { call, Component, easeIn, hide, sineInOut, to, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';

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
  private chime: number | undefined;

  frontLayerAnim(): void {
    const { xiaopiao } = this;
    this.chime = Lite.audio?.playAudio('外卖订单');
    xiaopiao.run(
      to(SECONDS.prints, { y: xiaopiao.y + PAPER }, sineInOut),
      wait(SECONDS.read),
      call(() => this.open()),
    );
  }

  override onDisable(): void {
    Lite.audio?.stopSound(this.chime);
  }

  private open(): void {
    const { top, bottom, bg, node } = this;
    Lite.audio?.stopSound(this.chime);
    top.run(to(SECONDS.opens, { y: top.y + APART }, easeIn(2)));
    bottom.run(to(SECONDS.opens, { y: bottom.y - APART }, easeIn(2)));
    bg.run(to(SECONDS.opens, { opacity: 0 }));
    node.run(wait(SECONDS.opens), hide);
  }
}

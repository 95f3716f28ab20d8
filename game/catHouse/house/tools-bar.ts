import { sineOut, Stretch, to, type Node } from '../../../engine';
import { Common } from '../../core/common/common';
import { Lite } from '../../core/lite';

/** Distance of the bar from the right edge: drawn in, only its handle can be seen. */
const MARGIN = { in: -210, out: 10 };

/** The tools that the player has, in a bar that slides out of the right edge. */
export class ToolsBar {
  private isOut = false;

  constructor(
    private readonly bar: Node,
    private readonly content: Node,
    private readonly handle: Node,
  ) {}

  build(): void {
    const tools = Lite.data.getCatTools();
    this.bar.active = !Common.isEmpty(tools);
    if (!this.bar.active) return;
    Lite.entity.hideAllEntity('catToolsItem');
    for (const [id, count] of Object.entries(tools)) {
      if (count !== 0) Lite.entity.showEntity('catToolsItem', this.content, { ID: Number(id) });
    }
    this.slide(false);
  }

  toggle(): void {
    this.slide(!this.isOut);
  }

  private slide(isOut: boolean): void {
    const { bar, handle } = this;
    this.isOut = isOut;
    handle.need('show').active = !isOut;
    handle.need('hide').active = isOut;
    // The bar is in its place at once; what one sees of it follows.
    const face = bar.need('face');
    const from = bar.x + face.x;
    const edges = bar.getComponent(Stretch)!;
    edges.right = isOut ? MARGIN.out : MARGIN.in;
    edges.align();
    face.stopActions();
    face.x = from - bar.x;
    face.run(to(0.25, { x: 0 }, sineOut));
  }
}

import { sineOut, to, type Node } from '../../../engine';
import { Common } from '../../core/common/common';
import { Lite } from '../../core/lite';

/** The middle of the bar, from the right edge: drawn in, only its handle can be seen. */
const PLACE = { in: 100, out: -120 };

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
    const face = bar.need('face');
    face.stopActions();
    face.run(to(0.25, { x: isOut ? PLACE.out : PLACE.in }, sineOut));
  }
}

import type { Node } from '../../../engine';
import { events } from '../../core/event/events';
import { callOut } from '../../gameform/items/feedback';
import { within } from '../../gameform/items/fits';
import { centreLiesIn } from '../../gameform/items/geometry';
import { levelDropItem } from '../../gameform/items/level-drop-item';
import { levelPutItem } from '../../gameform/items/level-put-item';
import type { levelMap43 } from './map';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** A lady's shoe is out of the shop. */
    remove_Prop: void;
  }
}

/** The pane over which a shoe is let go. */
const paneUnder = (shoe: Node, { doorNode }: levelMap43): Node | undefined => doorNode.children.find((pane) => centreLiesIn(shoe, pane));

/** A shoe of the shop: it goes onto the shelf where its kind and colour are. A pane keeps out what is let go over it, open or shut. */
export class level43PutItem extends levelPutItem<levelMap43> {
  override fits = within(50);
  override fixed = true;

  override onHoming(): void {
    const pane = paneUnder(this.node, this.map);
    if (!pane) {
      super.onHoming();
      return;
    }
    callOut(pane);
    this.missed();
  }
}

/** A lady's shoe has no place in a sneaker shop. */
export class level43PutItem1 extends levelDropItem {
  /** It doesn't stand before a pane, it leans on it. */
  override onHoming(): void {
    this.mIsArea = paneUnder(this.node, this.map as levelMap43) !== undefined;
    super.onHoming();
  }

  protected override count(): void {
    events.send('remove_Prop');
  }
}

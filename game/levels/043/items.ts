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

/** A shoe of the shop: it goes onto the shelf where its kind and colour are. A pane keeps out what is let go over it, open or shut. */
export class level43PutItem extends levelPutItem<levelMap43> {
  override fits = within(90);
  override fixed = true;

  override onHoming(): void {
    const pane = this.map.doorNode.children.find((one) => centreLiesIn(this.node, one));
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
  protected override count(): void {
    events.send('remove_Prop');
  }
}

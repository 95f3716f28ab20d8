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

/** A pane keeps out what is let go over it, open or shut. */
const paneOver = (shoe: Node, { doorNode }: levelMap43): Node | undefined => doorNode.children.find((pane) => centreLiesIn(shoe, pane));

/** Before a pane it would be in the way: only what belongs in the cabinet stays there. */
const isInTheWay = (shoe: Node, { areaNode }: levelMap43): boolean => centreLiesIn(shoe, areaNode!);

/** A shoe of the shop: it goes onto the shelf where its kind and colour are, and back to the floor from a pane. */
export class level43PutItem extends levelPutItem<levelMap43> {
  override fits = within(90);
  override fixed = true;

  override onHoming(): void {
    const pane = paneOver(this.node, this.map);
    if (!pane) {
      super.onHoming();
      return;
    }
    callOut(pane);
    this.node.position = this.takenFrom;
  }

  protected override missed(): void {
    super.missed();
    const { node, map, takenFrom, initAngle } = this;
    if (isInTheWay(node, map)) Object.assign(node, { position: takenFrom, angle: initAngle });
  }
}

/** A lady's shoe has no place in a sneaker shop. */
export class level43PutItem1 extends levelDropItem {
  protected override missed(): void {
    super.missed();
    if (isInTheWay(this.node, this.levelMap as levelMap43)) this.node.position = this.takenFrom;
  }

  protected override count(): void {
    events.send('remove_Prop');
  }
}

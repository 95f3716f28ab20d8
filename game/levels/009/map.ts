import type { Node } from '../../../engine';
import { refuse } from '../../gameform/items/feedback';
import { levelGuestItem } from '../../gameform/items/level-guest-item';
import { StorageMap, type ItemKind } from '../../gameform/storage/storage-map';

/** Things of one group fit into each other's places. */
const GROUPS = ['swap', 'ice'];

/** It says so at once when it sits in the place of another. */
class level9PutBoxItem extends levelGuestItem {
  protected override placed(): void {
    super.placed();
    if (!this.isAdd) refuse(this.node);
  }
}

/** Ice creams go into the freezer of a shop, all but one. */
export class levelMap9 extends StorageMap {
  protected override kindOf(thing: Node): ItemKind | null {
    const group = GROUPS.find((word) => thing.name.includes(word));
    if (!group) return super.kindOf(thing);
    const places = this.hideItemNode.children.filter(({ name }) => name.includes(group));
    // Its own place first: let go over two of them, it knows where it belongs.
    const targetNodeArr = [...places.filter(({ name }) => name === thing.name), ...places.filter(({ name }) => name !== thing.name)];
    return { item: level9PutBoxItem, data: { targetNodeArr } };
  }
}

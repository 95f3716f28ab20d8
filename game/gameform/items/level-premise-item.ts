import type { ItemData } from './item-data';
import { centreIn } from './fits';
import { levelPutItem } from './level-put-item';

/** Can be placed only after the thing on `bindNode` is. */
export class levelPremiseItem extends levelPutItem {
  override fits = centreIn();

  override setData(data: ItemData): void {
    super.setData(data);
    if (data.bindNode) this.after = [data.bindNode];
  }
}

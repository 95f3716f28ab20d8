import type { ItemData } from './item-data';
import { CentredItem } from './centred-item';
import { callOut } from './feedback';

/** Can be placed only after the thing on `bindNode` is. */
export class levelPremiseItem extends CentredItem {
  mBindNode: ItemData['bindNode'] = null;

  override setData(data: ItemData): void {
    super.setData(data);
    this.mBindNode = data.bindNode ?? null;
  }

  protected override isReady(): boolean {
    const { mBindNode } = this;
    if (mBindNode?.tss?.isPutOver) return true;
    if (mBindNode) callOut(mBindNode);
    return false;
  }
}

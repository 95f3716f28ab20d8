import type { ItemData } from './item-data';
import { CentredItem } from './centred-item';
import { hop } from './feedback';

const HOP = 34;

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
    // What has to come first makes itself known.
    if (mBindNode) hop(mBindNode, HOP);
    return false;
  }
}

import { Common } from '../../script/common/common';
import { boxesOverlap } from './geometry';
import type { ItemData } from './item-data';
import { levelPutItem } from './level-put-item';

/** Snaps onto another thing and rides on it from then on. */
export class levelBindItem extends levelPutItem {
  mBindNode: ItemData['bindNode'] = null;
  mBindAddPos = { x: 0, y: 0 };

  override setData(data: ItemData): void {
    super.setData(data);
    this.mBindNode = data.bindNode ?? null;
    this.mBindAddPos = data.bindAddPos ?? { x: 0, y: 0 };
  }

  override onHoming(): void {
    const { node, mBindNode } = this;
    if (!mBindNode || !boxesOverlap(node, mBindNode)) {
      this.sendBack(null);
      return;
    }
    this.isPutOver = true;
    node.angle = 0;
    node.zIndex = mBindNode.zIndex - 1;
    this.follow();
    this.placed();
  }

  override lateUpdate(): void {
    if (this.isPutOver) this.follow();
  }

  private follow(): void {
    const { x, y } = Common.toNodeSpaceAR(this.mBindNode, this.node.parent);
    this.node.position = { x: x + this.mBindAddPos.x, y: y + this.mBindAddPos.y };
  }
}

import type { Node } from '../../../engine';
import type { ItemData } from '../../gameform/items/item-data';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { Common } from '../../core/common/common';

declare module '../../gameform/items/item-data' {
  interface ItemData {
    /** What earrings hang on. */
    earringsNode?: Node;
  }
}

/** Let go anywhere on the holder, it finds its own place there. */
export class levelEarringsItem extends levelPutItem {
  mEarringsNode!: Node;

  override setData(data: ItemData): void {
    super.setData(data);
    this.mEarringsNode = data.earringsNode!;
  }

  override onAreaAngle(): void {
    this.node.angle = 0;
  }

  protected override isOn(_place: Node): boolean {
    const { node, mEarringsNode: holder } = this;
    const { x, y } = Common.toNodeSpaceAR(holder, node.parent);
    return Math.abs(node.x - x) < holder.width / 2 && Math.abs(node.y - y) < (node.height + holder.height) / 2;
  }
}

import { Lite } from '../../core/lite';
import type { ItemData } from './item-data';
import { callOut, refuse } from './feedback';
import { centreIn } from './fits';
import { levelPutItem } from './level-put-item';

/** What has been counted, by order number. A level with ordered things keeps it, with 0 set from the start. */
export interface OrderedLevel {
  mOrderObj: Record<number, boolean>;
}

/** One of a row: it takes its slot at any time, but counts only after the one before it. */
export class levelOrderItem extends levelPutItem {
  override fits = centreIn();
  mOrderNum = 0;

  override setData(data: ItemData): void {
    super.setData(data);
    this.mOrderNum = Number(this.node.name.split('r').at(-1));
  }

  override get isCounted(): boolean {
    return this.isPutOver && this.counted[this.mOrderNum] === true;
  }

  protected override placed(): void {
    if (!this.counted[this.mOrderNum - 1]) {
      this.sitCrooked();
      return;
    }
    this.counted[this.mOrderNum] = true;
    super.placed();
  }

  protected override lifted(): void {
    if (!this.counted[this.mOrderNum]) return;
    this.counted[this.mOrderNum] = false;
    super.lifted();
  }

  /** Until it is laid down once more one sees that it came too early, and what has to go below it. */
  private sitCrooked(): void {
    const { node, mOrderNum } = this;
    this.lean();
    refuse(node);
    const before = node.parent!.children.find(({ name, tss }) => name === `order${mOrderNum - 1}` && !tss?.isPutOver);
    if (before) callOut(before);
  }

  private get counted(): Record<number, boolean> {
    return (Lite.myGame.currentLevelMap as unknown as OrderedLevel).mOrderObj;
  }
}

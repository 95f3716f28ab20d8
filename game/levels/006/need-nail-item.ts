import { centreIn } from '../../gameform/items/fits';
import type { ItemData } from '../../gameform/items/item-data';
import { levelPutItem } from '../../gameform/items/level-put-item';
import type { Hole } from './holes';
import type { levelMap6 } from './map';
import { levelNailItem } from './nail-item';

declare module '../../gameform/items/item-data' {
  interface ItemData {
    /** The holes that need a peg before the thing can hang. */
    nailVecArr?: readonly string[];
  }
}

/** Hangs on pegs. One that hangs for good keeps its pegs. */
export class levelNeedNailItem extends levelPutItem<levelMap6> {
  override fits = centreIn();
  mNailVecArr: readonly string[] = [];

  override setData(data: ItemData): void {
    super.setData(data);
    this.mNailVecArr = data.nailVecArr ?? [];
  }

  protected override isReady(): boolean {
    return this.holes.every(({ bindNode }) => bindNode);
  }

  protected override placed(): void {
    for (const { bindNode } of this.holes) {
      const peg = bindNode!.getComponent(levelNailItem);
      if (peg && this.fixed) peg.isLock = true;
    }
    super.placed();
  }

  private get holes(): Hole[] {
    const { nail } = this.map.mMapPosData;
    return this.mNailVecArr.map((key) => nail[key]!);
  }
}

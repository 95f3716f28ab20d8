import type { Node } from '../../../engine';
import { centreLiesIn } from './geometry';
import { levelItem } from './level-item';
import { levelPutItem } from './level-put-item';

/** A placeable thing that has to be aimed: its middle must lie in the slot. It stays on top when it is sent back. */
export class CentredItem extends levelPutItem {
  protected override fits(slot: Node): boolean {
    return centreLiesIn(this.node, slot);
  }

  protected override sendBack(_zIndex: number | null): void {
    super.sendBack(null);
  }
}

/** Falls back where it came from when the level is lost, like a thing without a container. */
export class LooseCentredItem extends CentredItem {
  override onCountDownOver(): void {
    levelItem.prototype.onCountDownOver.call(this);
  }
}

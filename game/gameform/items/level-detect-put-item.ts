import { within } from './fits';
import type { ItemData } from './item-data';
import { levelPutItem } from './level-put-item';

/**
 * A part of something bigger. With a detect area (a plate, a tray) it may be let go anywhere on that and finds its place
 * by itself; without one it has to come close.
 */
export class levelDetectPutItem extends levelPutItem {
  override fits = within(50);

  override setData(data: ItemData): void {
    this.anywhereOn = data.detectNode ?? this.anywhereOn;
    super.setData(data);
  }
}

import type { Node } from '../../../engine';
import { turnOver } from '../../gameform/level/changes';
import type { WinEnding } from '../../gameform/level/ending';
import { BasketMap } from '../../gameform/storage/basket-map';

export class levelMap88 extends BasketMap {
  /** On the sign beside the shelves. */
  shutPlate!: Node;
  openPlate!: Node;

  protected override get win(): WinEnding {
    return {
      scene: [{ after: 0.4, does: () => turnOver(this.shutPlate, this.openPlate) }],
      cat: { plays: 'feasts', with: this.hideItemNode.need('tin') },
      sparkle: null,
      clips: ['变干净', '收纳成功'],
    };
  }
}

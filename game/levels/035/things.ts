import { picture, type NodeSpec, type TouchEvent } from '../../../engine';
import { levelPutItem } from '../../gameform/items/level-put-item';
import type { LooseThing } from '../../gameform/storage/things';

/** It floats, and makes rings on the water until it is lifted. */
class level35PutItem extends levelPutItem {
  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.node.need('trigger').active = false;
  }

  override onTouchEnd(event?: TouchEvent): void {
    super.onTouchEnd(event);
    this.node.need('trigger').active = !this.isPutOver;
  }
}

const floating = { name: 'propItem', item: level35PutItem, bin: '#bin', goesHome: true } as const;

/** How far below its middle the water stands. */
const SUNK = 30;

const pieces = [
  { shows: 'boot', lies: [-286, -196], leans: -14 },
  { shows: 'leaf', lies: [-204, 2], leans: 20 },
  { shows: 'newspaper', lies: [-64, -104], leans: 30 },
  { shows: 'cup', lies: [86, -226], leans: 8 },
  { shows: 'mapleLeaf', lies: [-118, -250], leans: -30 },
  { shows: 'sandal', lies: [220, -120], leans: 64 },
  { shows: 'can', lies: [92, 24], leans: 0 },
] as const;

/** Level, and below a thing however it leans. */
function rings(leans: number): NodeSpec {
  const angle = (leans * Math.PI) / 180;
  return picture('trigger', { shows: 'ripple', at: [-SUNK * Math.sin(angle), -SUNK * Math.cos(angle)], angle: -leans });
}

/** What the last summer has left in the pool. */
export const rubbish: readonly LooseThing[] = pieces.map((piece) => ({ ...floating, ...piece, children: [rings(piece.leans)] }));

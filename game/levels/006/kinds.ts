import type { Node, Point } from '../../../engine';
import type { ItemData } from '../../gameform/items/item-data';
import { levelBindItem } from '../../gameform/items/level-bind-item';
import { levelPremiseItem } from '../../gameform/items/level-premise-item';
import { levelPutItem } from '../../gameform/items/level-put-item';
import type { ItemKind } from '../../gameform/storage/storage-map';
import { levelNeedNailItem } from './need-nail-item';
import { seats } from './seats';

interface Supports {
  /** Others can stand on it once it is up. */
  needNail1: Node | null;
  /** Others are put into it. */
  needNail3: Node | null;
}

/** The pegs that a thing hangs on: the first of these digits in its name decides. */
const PEGS: readonly (ItemData & { digit: string })[] = [
  { digit: '1', nailVecArr: ['4-2', '5-2', '6-2', '7-2'], isPutOverCanMove: false },
  { digit: '2', nailVecArr: ['1-6'] },
  { digit: '3', nailVecArr: ['1-1'] },
  { digit: '4', nailVecArr: ['4-6'] },
  { digit: '5', nailVecArr: ['6-6'] },
];

const seatOf = (name: string): Point => seats[name as keyof typeof seats] ?? seats.bind3;

/** A word in a thing's name tells what kind it is. */
export function kindOf(name: string, { needNail1, needNail3 }: Supports): ItemKind {
  if (name.includes('needNail')) {
    const { digit, ...pegs } = PEGS.find(({ digit }) => name.includes(digit)) ?? { digit: '' };
    return { item: levelNeedNailItem, data: { isRecoverPos: true, ...pegs } };
  }
  if (name.includes('bind')) {
    return { item: levelBindItem, data: { bindNode: needNail3, bindAddPos: seatOf(name), isRecoverPos: true, isPutOverCanMove: false } };
  }
  if (name.includes('Recover')) return { item: levelPutItem, data: { isRecoverPos: true } };
  if (name.includes('premise')) return { item: levelPremiseItem, data: { bindNode: needNail1, isRecoverPos: true } };
  return { item: levelPutItem };
}

import type { Node, Point } from '../../../engine';
import type { ItemData } from '../../gameform/items/item-data';
import { levelBindItem } from './bind-item';
import { levelPutItem } from '../../gameform/items/level-put-item';
import type { ItemKind } from '../../gameform/storage/storage-map';
import { levelNeedNailItem } from './need-nail-item';
import { seats } from './seats';

/** The pegs that a thing hangs on: the first of these digits in its name decides. */
const PEGS: readonly (ItemData & { digit: string; fixed?: boolean })[] = [
  { digit: '1', nailVecArr: ['4-2', '5-2', '6-2', '7-2'], fixed: true },
  { digit: '2', nailVecArr: ['1-6'] },
  { digit: '3', nailVecArr: ['1-1'] },
  { digit: '4', nailVecArr: ['4-6'] },
  { digit: '5', nailVecArr: ['6-6'] },
];

const seatOf = (name: string): Point => seats[name as keyof typeof seats] ?? seats.bind3;

/** A word in the name of a thing that hangs on pegs, or is put into the cup, tells so. */
export function kindOf(name: string, penCup: Node | null): ItemKind {
  if (name.includes('needNail')) {
    const { digit, fixed = false, ...pegs } = PEGS.find(({ digit }) => name.includes(digit)) ?? { digit: '', fixed: false };
    return { item: levelNeedNailItem, rules: { goesHome: true, fixed }, data: pegs };
  }
  if (name.includes('bind')) {
    return { item: levelBindItem, rules: { goesHome: true, fixed: true }, data: { bindNode: penCup, bindAddPos: seatOf(name) } };
  }
  return { item: levelPutItem };
}

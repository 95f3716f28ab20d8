import type { Fitting } from '../../gameform/machine/fittings';
import { sizes } from './sizes';

const pillow = (name: string, number: number, x: number, waits: number): Fitting => ({
  name,
  shows: `pillow${number}`,
  at: [x, number % 2 ? 38 : 46],
  size: sizes.pillow,
  dirt: 'pillowDirt',
  waits: [waits, -306],
  small: 0.68,
});

/** Two of them are somebody's roof. */
export const pillows: readonly Fitting[] = [
  pillow('枕头2', 2, -142, -250),
  pillow('枕头4蟑螂', 4, 142, 50),
  pillow('枕头1老鼠', 1, -262, -400),
  pillow('枕头5', 5, 262, 200),
  pillow('枕头3', 3, 0, -100),
];
export const blanket: Fitting = { name: '毯子', shows: 'blanket', at: [358, 2], size: [136, 184], waits: [400, -270], small: 0.8 };

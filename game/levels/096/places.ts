import type { Place } from '../../../engine';
import type { Spot } from './tiles';

/** The face of a tile. */
export const TILE = { width: 104, height: 112 };
/** A quarter of a tile, across and up. */
const QUARTER = { x: 26, y: 27 };

/** The middle of a board on the screen. */
const BOARD: Place = [0, 72];

export const onBoard = ([, x, y]: Spot, [middleX, middleY]: readonly [number, number]): Place => [
  BOARD[0] + (x - middleX) * QUARTER.x,
  BOARD[1] + (y - middleY) * QUARTER.y,
];

/** The middle of what lies under it. */
export const MAT: Place = [0, 118];

const SLOT = 94;
/** How large a tile is in the bar. */
export const IN_BAR = 0.86;
/** Of eight: the last one is locked at first. */
export const slot = (index: number): Place => [(index - 3.5) * SLOT, 0];

/** Where those stand that were put aside: three side by side, and the next three behind them. */
export const asidePlace = (index: number): Place => [((index % 3) - 1) * SLOT, Math.floor(index / 3) * 52];

export const BAR = { at: [0, -300] as Place, size: [8 * SLOT + 36, 124] as const };
/** While tiles stand aside, the bar makes room for them. */
export const ASIDE = { at: [-404, -300] as Place, shift: 152 };

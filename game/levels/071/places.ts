import type { Place } from '../../../engine';

/** Where both radishes are cut, from the middle of the screen. */
export const red: Place = [-170, -266];
export const white: Place = [52, -184];
/** The middle of the hole, and how large it is. */
export const hole: Place = [-170, 92];
export const holeSize = [262, 348] as const;

/** From the cut to the left and upper edge, and the size: a piece of a radish. */
export type Piece = readonly [left: number, top: number, width: number, height: number];
export const pieces = {
  redCup: [-92, -26, 184, 130],
  redCap: [-92, -162, 184, 190],
  redWhole: [-92, -162, 184, 266],
  redSeam: [-98, -32, 196, 92],
  moneyInside: [-70, -110, 140, 130],
  whiteCup: [-116, -32, 232, 220],
  whiteCap: [-116, -142, 232, 172],
  whiteWhole: [-116, -142, 232, 330],
  whiteSeam: [-124, -34, 248, 104],
  redInside: [-92, -170, 184, 200],
} satisfies Record<string, Piece>;

/** The middle of a piece, of a radish that is cut here. */
export const middle = ([x, y]: Place, [left, top, width, height]: Piece): Place => [x + left + width / 2, y - top - height / 2];

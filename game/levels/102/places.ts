import type { Place } from '../../../engine';

/** Sixteen grubs, two and two: how they lie on the tile, from its middle, and how they are turned. */
export const onTile = (
  [
    [-212, 26, 8],
    [-82, 44, -12],
    [56, 34, 14],
    [190, 30, -8],
    [-168, -48, -16],
    [-36, -40, 10],
    [96, -50, -6],
    [222, -44, 20],
  ] as const
).map(([x, y, angle]) => ({ at: [x, y] as Place, angle }));
/** Four skewers, side by side, with two pairs on each. */
export const skewers = [0, 1, 2, 3].map((index): Place => [(index - 1.5) * 132, 0]);
export const threaded = [58, -40] as const;

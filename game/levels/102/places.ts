import type { Place } from '../../../engine';

/** Sixteen grubs in three rows, so far apart. None lies quite as the next one does. */
const inRows = (across: number, down: number): readonly { at: Place; angle: number }[] =>
  [5, 6, 5].flatMap((count, row) =>
    Array.from({ length: count }, (_, index) => {
      const angle = [9, -12, 5, -7, 13, -4][(index + 2 * row) % 6]!;
      return { at: [(index - (count - 1) / 2) * across, (1 - row) * down + angle / 2] as const, angle };
    }),
  );
/** From the middle of the stalk's chamber, and of the tile. */
export const inStalk = inRows(96, 40);
export const onTile = inRows(98, 64);
/** Four skewers, side by side, and where the grubs of each one sit, from its middle. */
export const skewers = [0, 1, 2, 3].map((index): Place => [(index - 1.5) * 132, 0]);
export const threaded = [110, 66, 22, -22] as const;

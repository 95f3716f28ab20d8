import type { Place } from '../../../engine';

/** The head of the brush, and the cushion in it, from the middle. */
export const head = [600, 430] as const;
export const cushion = [500, 336] as const;

/** Rows of pins, every other one shifted: where each of them stands on the cushion. */
const rows = [-128, -77, -26, 26, 77, 128];
export const pins: readonly Place[] = rows.flatMap((y, row) => {
  const count = [5, 8, 9, 8, 9, 6][row]!;
  return Array.from({ length: count }, (_, index): Place => [(index - (count - 1) / 2) * 51, y]);
});

/** These have come out. */
export const lost: ReadonlySet<number> = new Set([7, 10, 16, 19, 25, 28, 34, 37]);

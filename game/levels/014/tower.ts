/** What a block is like: narrow or wide, in units. All are equally high. */
export const WIDTHS = { 1: 92, 2: 134 } as const;
export const HEIGHT = 84;
/** On which the tower stands. */
export const FLOOR = -96;

export type Shape = keyof typeof WIDTHS;

const rows: readonly (readonly Shape[])[] = [
  [1, 2, 2, 1],
  [1, 2, 2, 1],
  [1, 2, 1],
  [2, 1, 2],
];

/** The places of the tower from its foot up, each row from left to right. */
export const places = rows.flatMap((row, level) => {
  let x = -row.reduce<number>((sum, shape) => sum + WIDTHS[shape], 0) / 2;
  return row.map((shape) => {
    x += WIDTHS[shape];
    return { shape, at: [x - WIDTHS[shape] / 2, FLOOR + HEIGHT * (level + 0.5)] as const };
  });
});

/** On which others each place rests, by number. */
export const RESTS_ON: readonly (readonly number[])[] = [[], [], [], [], [0], [1], [2], [3], [4, 5], [5, 6], [6, 7], [8, 9], [9], [9, 10]];

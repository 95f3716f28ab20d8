/** Where a tile lies: its layer, 1 at the bottom, and its middle in quarters of a tile. */
export type Spot = readonly [layer: number, x: number, y: number];

/** A board, and how many tiles it has of each kind. */
export interface Layout {
  spots: readonly Spot[];
  kinds: readonly number[];
  /** The middle of all, in the same quarters. */
  middle: readonly [x: number, y: number];
}

const layer = (number: number, ...places: (readonly [x: number, y: number])[]): Spot[] => places.map(([x, y]) => [number, x, y]);

/** Each tile a layer higher and a bit nearer than the one before: only the last one can be seen. */
const pile = (x: number, top: number, height: number): Spot[] =>
  Array.from({ length: height }, (_, index) => [index + 1, x, top - index / 2]);

const PAIRS = [-11, 0, 11].flatMap((x) =>
  [
    [x, 7, 9],
    [x, 0, 2],
    [x, -7, -5],
  ].map(([, over, under]) => [x, over!, under!] as const),
);

/** Nine pairs, to get to know the game. */
const first: Layout = {
  spots: PAIRS.flatMap(([x, over, under]) => [...layer(1, [x, under]), ...layer(2, [x, over])]),
  kinds: [6, 6, 6],
  middle: [0, 1],
};

/** A mountain in eighteen layers, between two piles. */
const second: Layout = {
  spots: [
    ...pile(-14, 4, 15),
    ...pile(16, 2.5, 12),
    ...layer(1, [-3, 3], [1, 6], [3, -1]),
    ...layer(2, [-3, 1], [3, 6], [4, -3]),
    ...layer(3, [-3, -1], [5, 6]),
    ...layer(4, [-1, -1], [7, 6]),
    ...layer(5, [-1, -1], [7, 4]),
    ...layer(6, [-4, 1], [-4, -3], [5, 6], [7, 2], [0, -3], [0, 1], [9, 6]),
    ...layer(7, [-6, 3], [-2, 3], [3, 7], [7, 7], [9, 2], [-6, -3], [11, 7], [-2, -3], [2, -3]),
    ...layer(8, [1, 9], [5, 9], [9, 9], [13, 9], [-6, 5], [-2, 5], [4, -1], [-1, -1], [-6, -1], [9, 5]),
    ...layer(9, [6, -3], [3, 9], [11, 9], [7, 9], [-1, 9], [0, 4], [-8, 4], [-4, -3], [1, -3], [7, 3], [11, 3]),
    ...layer(10, [-8, 6], [-8, 2], [-6, -5], [-2, -5], [2, -5], [6, -5], [9, 1], [13, 9], [9, 5], [9, 9], [5, 9], [1, 9], [-3, 9], [2, 2]),
    ...layer(11, [-6, 4], [-5, 9], [4, -3], [-4, -3], [11, 3], [7, 3], [2, 5], [11, -1], [7, 7], [11, 7], [11, 11], [7, 11], [3, 11]),
    ...layer(12, [-4, 2], [-7, 9], [-6, -5], [-2, -5], [2, -5], [6, -5], [7, 1], [3, 7], [11, 1], [11, -3], [9, 5], [9, 11], [5, 11]),
    ...layer(13, [-9, 9], [1, 5], [5, 5], [11, -5], [-6, -5], [-2, -5], [2, -5], [6, -5], [9, 5], [-4, 2], [9, 1]),
    ...layer(14, [-6, 1], [-8, 10], [-2, -3], [-6, -3], [2, -3], [6, -3], [7, 5], [-2, 1], [3, 5]),
    ...layer(15, [-7, 11], [-6, -5], [6, -5], [2, -5], [-2, -5]),
    ...layer(16, [-4, -5], [4, -5], [0, -5]),
    ...layer(17, [-2, -5], [2, -5]),
    ...layer(18, [0, -5]),
  ],
  kinds: [12, 12, 12, 12, 12, 12, 12, 12, 12, 12, 12, 15],
  middle: [1, 3],
};

export const layouts = [first, second] as const;

import type { Place } from '../../../engine';

/** What is glued onto the case. */
const sweets = ['ribbon', 'strawberry', 'doughnut', 'cherries', 'cookie', 'cupcake', 'candy', 'blossom', 'softIce'] as const;
/** What is threaded: beads of these colours, and charms. */
const strap = [
  0xff8fb1, 0xffc14d, 'starCharm', 0x7fd6a4, 0x6fc3f2, 'heartCharm', 0xb897f0, 0xff7f6b, 'butterflyCharm', 0xfff3dc, 0x4fb9b0, 0xf59ad6,
] as const; // prettier-ignore

export interface Trinket {
  name: string;
  shows: string;
  color?: number;
  /** Where it lies about, and its compartment in the box. */
  lies: Place;
  kept: Place;
}

const CELL = 68;
const cell = (column: number, row: number): Place => [(column - 2) * CELL, (2 - row) * CELL];
/** The bear has four compartments of its own, at the upper left. */
const cells = Array.from({ length: 25 }, (_, index) => [index % 5, Math.floor(index / 5)] as const)
  .filter(([column, row]) => column > 1 || row > 1)
  .map(([column, row]) => cell(column, row));

/** Around the box, on the side of their compartments. */
const strewn: readonly Place[] = [
  [406, 216], [484, 184], [560, 196], [336, 184], [262, 214], [190, 172], [208, -72], [206, 4], [140, -34],
]; // prettier-ignore

/** What is threaded lies in heaps of three. */
const heaps: readonly Place[] = [[176, -158], [318, -286], [440, -286], [562, -286]]; // prettier-ignore
const heaped: readonly Place[] = [[-23, -14], [23, -16], [1, 24]]; // prettier-ignore
const lies = [...strewn, ...heaps.flatMap(([x, y]) => heaped.map(([dx, dy]): Place => [x + dx, y + dy]))];

const small = [
  ...sweets.map((name) => ({ name, shows: name })),
  ...strap.map((one, index) =>
    typeof one === 'string' ? { name: one, shows: one } : { name: `bead${index + 1}`, shows: 'bead', color: one },
  ),
];

/** Twenty-two of them: the bear, and all that is smaller. */
export const trinkets: readonly Trinket[] = [
  { name: 'bear', shows: 'bear', lies: [150, 72], kept: [-1.5 * CELL, 1.5 * CELL] },
  ...small.map((trinket, index) => ({ ...trinket, lies: lies[index]!, kept: cells[index]! })),
];

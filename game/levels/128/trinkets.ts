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
const cell = ([column, row]: Place): Place => [(column - 2) * CELL, (2 - row) * CELL];
/** The bear has four compartments of its own, at the upper left. Below and beside it lies what is glued on, on the side of the case. */
const forSweets: readonly Place[] = [[2, 0], [2, 1], [2, 2], [1, 2], [0, 2], [0, 3], [1, 3], [0, 4], [1, 4]]; // prettier-ignore
const forStrap: readonly Place[] = [[3, 0], [3, 1], [4, 0], [4, 1], [3, 2], [4, 2], [4, 3], [4, 4], [3, 3], [3, 4], [2, 3], [2, 4]]; // prettier-ignore
const cells = [...forSweets, ...forStrap].map(cell);

/** Around the box, on the side of their compartments. */
const strewn: readonly Place[] = [
  [406, 176], [336, 184], [262, 204], [196, 150], [210, 2], [146, -44], [208, -84], [200, -164], [262, -268],
]; // prettier-ignore

/** What is threaded lies in heaps of three. */
const heaps: readonly Place[] = [[480, 178], [564, 178], [562, -284], [440, -284]]; // prettier-ignore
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

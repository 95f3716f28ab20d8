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

/** Around the box, each on the side of its compartment: there are many, and each goes its way alone. */
const strewn: readonly Place[] = [
  [266, 232], [344, 196], [510, 188], [176, 140], [126, 218], [432, 226], [124, -40], [28, 44], [182, 30], // sweets
  [108, 92], [-16, 178], [186, -104], [-30, -150], [114, -150], [-176, -196], [346, -270], [186, -214], [60, -286], [250, -286], [438, -290], [532, -270], // the strap
]; // prettier-ignore

const small = [
  ...sweets.map((name) => ({ name, shows: name })),
  ...strap.map((one, index) =>
    typeof one === 'string' ? { name: one, shows: one } : { name: `bead${index + 1}`, shows: 'bead', color: one },
  ),
];

/** Twenty-two of them: the bear, and all that is smaller. */
export const trinkets: readonly Trinket[] = [
  { name: 'bear', shows: 'bear', lies: [-100, 30], kept: [-1.5 * CELL, 1.5 * CELL] },
  ...small.map((trinket, index) => ({ ...trinket, lies: strewn[index]!, kept: cells[index]! })),
];

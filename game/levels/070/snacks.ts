import type { Place } from '../../../engine';

export const CELL = 84;
/** The lunch box, in cells. */
export const BOX = { columns: 6, rows: 4, at: [0, 42] as Place };

/** Column and row of each cell that a snack takes, from its upper left. */
export type Cells = readonly (readonly [column: number, row: number])[];

const block = (columns: number, rows: number): Cells =>
  Array.from({ length: columns * rows }, (_, index) => [index % columns, Math.floor(index / columns)] as const);

export const shapes = {
  toast: block(2, 2),
  phone: block(2, 3),
  brokenPhone: [
    [0, 0],
    [0, 1],
    [0, 2],
    [1, 2],
  ],
  spoon: block(1, 4),
  berries: [
    [0, 0],
    [0, 1],
    [1, 1],
  ],
  dango: block(3, 1),
  riceBalls: block(2, 1),
  juice: block(1, 2),
  egg: block(1, 1),
} as const satisfies Record<string, Cells>;

/** Its width and height in cells. */
export const spanOf = (cells: Cells): readonly [number, number] => [
  Math.max(...cells.map(([column]) => column)) + 1,
  Math.max(...cells.map(([, row]) => row)) + 1,
];

/** The middles of its cells, from its own middle. */
export function middlesOf(cells: Cells): { x: number; y: number }[] {
  const [columns, rows] = spanOf(cells);
  return cells.map(([column, row]) => ({ x: (column - (columns - 1) / 2) * CELL, y: ((rows - 1) / 2 - row) * CELL }));
}

interface Row {
  name: string;
  shows: keyof typeof shapes;
  lies: Place;
  /** By a tap. The others lie as they are. */
  turns?: true;
}

export const snacks: readonly Row[] = [
  { name: 'tusiCombo', shows: 'toast', lies: [-556, 130] },
  { name: 'chuiPhone', shows: 'phone', lies: [536, 122], turns: true },
  { name: 'spoon', shows: 'spoon', lies: [-412, -140], turns: true },
  { name: 'berries', shows: 'berries', lies: [-574, -226] },
  { name: 'dango', shows: 'dango', lies: [-190, -262] },
  { name: 'riceBalls', shows: 'riceBalls', lies: [20, -262] },
  { name: 'juice', shows: 'juice', lies: [174, -262] },
  { name: 'egg', shows: 'egg', lies: [284, -226] },
  { name: 'egg', shows: 'egg', lies: [374, -290] },
];

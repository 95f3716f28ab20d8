import type { NodeRef, Place } from '../../../engine';
import { within, type Fit } from '../../gameform/items/fits';
import type { Thing } from '../../gameform/storage/things';
import { DrawerFood } from './containers';

/** Everything comes out of the basket. */
const lies = [0, 0] as const;

/** Upper sides of the shelves. */
const top = 104;
const middle = -28;
const bottom = -160;

/** Nearer to its place than its own shorter side. */
const isClose: Fit = (thing, place) => within(Math.min(thing.width, thing.height))(thing, place);

const stands = (shows: string, x: number, shelf: number, height: number): Thing => ({
  shows,
  name: shows,
  place: [x, shelf + height / 2 - 3],
  lies,
  fits: isClose,
});

export const loose: readonly Thing[] = [
  stands('honey', 242, top, 92),
  stands('juice', 366, top, 104),
  stands('cake', 512, top, 108),
  stands('melon', 444, middle, 104),
  stands('cheese', 560, middle, 96),
  stands('stew', 72, bottom, 106),
  stands('butter', 424, bottom, 92),
  stands('milk', 546, bottom, 100),
];

/** Boxes, once they are full and shut. */
export const boxes: readonly Thing[] = [
  stands('meatBox', 90, top, 90),
  stands('fruitBox', 112, middle, 98),
  stands('pastryBox', 240, bottom, 88),
];

/** What belongs in a box or a drawer finds its place there by itself. */
const inside = (
  area: NodeRef,
  rows: readonly (readonly [number: number, shows: string])[],
  placeOf: (index: number) => Place,
  behind?: NodeRef,
): Thing[] =>
  rows.map(([number, shows], index) => ({
    shows,
    name: `propImg${number}`,
    place: placeOf(index),
    lies,
    anywhereOn: area,
    ...(behind && { behind: [behind], item: DrawerFood }),
  }));

/** In rows, the lower ones one shorter: from the middle of the container. */
const rows =
  ([x, y]: Place, columns: number, across: number, down: number) =>
  (index: number): Place => {
    const row = Math.floor(index / columns);
    return [x + (index - row * columns - (columns - 1 - row) / 2) * across, y + down / 2 - row * down];
  };
const row = ([x, y]: Place, count: number, across: number) => rows([x, y - across / 2], count, across, across);

export const trays = { meat: [-306, -128], pastry: [-126, -128], fruit: [-206, -276] } as const;
export const drawers = { lift: 104, right: 414 } as const;
/** The middle of an open one. */
export const drawerY = -238;

export const meat = inside(
  '#meatArea',
  [
    [10, 'steak'],
    [11, 'drumstick'],
  ],
  row(trays.meat, 2, 72),
);
export const pastry = inside(
  '#pastryArea',
  [
    [14, 'doughnut'],
    [15, 'cupcake'],
  ],
  row(trays.pastry, 2, 74),
);
export const fruit = inside(
  '#fruitArea',
  [
    [1, 'strawberry'],
    [2, 'cherries'],
    [3, 'grapes'],
    [4, 'kiwi'],
    [5, 'peach'],
    [6, 'tangerine'],
    [7, 'lemon'],
  ],
  rows(trays.fruit, 4, 60, 58),
);
export const fish = inside(
  '#liftArea',
  [
    [8, 'fish'],
    [9, 'shrimp'],
  ],
  row([drawers.lift, drawerY], 2, 88),
  '#liftFront',
);
export const greens = inside(
  '#rightArea',
  [
    [28, 'carrot'],
    [52, 'tomato'],
    [54, 'broccoli'],
    [51, 'eggplant'],
    [53, 'corn'],
    [47, 'pepper'],
    [37, 'cucumber'],
    [13, 'mushroom'],
    [12, 'onion'],
    [38, 'potato'],
    [39, 'avocado'],
  ],
  rows([drawers.right, drawerY], 6, 65, 62),
  '#rightFront',
);

export const things: readonly Thing[] = [...loose, ...boxes, ...meat, ...pastry, ...fruit, ...fish, ...greens];

import { centreIn } from '../../gameform/items/fits';
import type { Thing } from '../../gameform/storage/things';
import { seats } from './seats';

/** The upper side of the plank, once it is up. */
const plank = -38;
/** Others stand on the plank once it is up. */
const onPlank = { after: ['#plank'], fits: centreIn(), goesHome: true } as const;
const cup = [132, -32] as const;
const inCup = ({ x, y }: { x: number; y: number }) => [cup[0] + x, cup[1] + y] as const;

/** What belongs on the pegboard: a plank that others stand on, a cup that others go into, and what hangs alone. */
export const things: readonly Thing[] = [
  { name: '2', shows: 'plank', place: [-204, plank - 17], lies: [-190, -340], leans: 2, under: ['#plant', '#speaker'] },
  { name: '3', shows: 'penCup', full: 'fullCup', place: cup, lies: [-190, -240] },
  { name: '4', shows: 'scissors', place: [-540, -26], lies: [-440, -215], leans: 64 },
  { name: 'Recover1', shows: 'clock', place: [-540, 146], lies: [-570, -262], leans: 14, goesHome: true },
  { name: 'premise1', shows: 'plant', place: [-310, plank + 80], lies: [-310, -220], ...onPlank },
  { name: 'premise2', shows: 'speaker', place: [-110, plank + 82], lies: [150, -240], leans: -8, ...onPlank },
];

export const pens: readonly Thing[] = [
  { name: 'bind1', shows: 'pencil', place: inCup(seats.bind1), lies: [-30, -196], leans: 82 },
  { name: 'bind2', shows: 'ruler', place: inCup(seats.bind2), lies: [-40, -256], leans: 104 },
  { name: 'bind3', shows: 'brush', place: inCup(seats.bind3), lies: [-570, -350], leans: 80 },
];

/** Pegs that things hang on, by column and row of the board's holes. */
export const pegs = [
  [2, 0],
  [5, 0],
  [0, 2],
  [0, 5],
  [7, 2],
] as const;

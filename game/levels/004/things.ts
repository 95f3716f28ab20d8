import type { Thing } from '../../gameform/storage/things';
import { hooks } from './hooks';

/** The middle of what hangs on each hook, for a thing of this height. */
const hung = (hook: number, height: number): [number, number] => [hooks[hook]! - 240, 234 - height / 2];
/** Upper sides of what things stand on. */
const counter = -82;
const top = 87;
const bottom = -77;

/** Grips hang, pots stand, and dishes make a stack: the largest first, or it covers the others. */
export const things: readonly Thing[] = [
  { shows: 'whisk', place: hung(0, 178), lies: [-600, -214], leans: 24 },
  { shows: 'turner', place: hung(1, 178), lies: [-330, -180], leans: -76 },
  { shows: 'ladle', place: hung(2, 178), lies: [292, -190], leans: 84 },
  { shows: 'woodenSpoon', place: hung(3, 178), lies: [-260, -322], leans: 98 },
  { shows: 'cleaver', place: hung(4, 178), lies: [120, -312], leans: 74 },
  { shows: 'board', place: hung(5, 182), lies: [-474, -250], leans: -16 },
  { shows: 'rollingPin', place: hung(6, 214), lies: [-70, -176], leans: 80 },

  { shows: 'teapot', place: [-540, counter + 63], lies: [470, -180], leans: 10 },
  { name: 'order1', shows: 'platter', place: [-250, counter + 46], lies: [-110, -268], leans: -5 },
  { name: 'order2', shows: 'plate', place: [-250, counter + 66], lies: [350, -300], leans: 6 },
  { name: 'order3', shows: 'bowl', place: [-250, counter + 106], lies: [140, -200], leans: -12 },

  { shows: 'mugYellow', name: 'mug', place: [362, top + 46], lies: [-400, -330], leans: 22 },
  { shows: 'mugBlue', name: 'mug', place: [514, top + 46], lies: [488, -304], leans: -14 },
  { shows: 'pot', place: [384, bottom + 59], lies: [20, -330], leans: 0 },
  { shows: 'salt', place: [540, bottom + 55], lies: [-560, -326], leans: 62 },
];

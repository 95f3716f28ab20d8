import type { LooseThing, Thing } from '../../gameform/storage/things';
import { hooks } from './hooks';

/** The middle of what hangs on each hook, for a thing of this height. */
const hung = (hook: number, height: number): [number, number] => [hooks[hook]! - 240, 234 - height / 2];
/** Upper sides of what things stand on. */
const counter = -97;
const top = 87;
const bottom = -77;

/** Grips hang, pots stand, and dishes make a stack: the largest first, or it covers the others. */
export const things: readonly Thing[] = [
  { shows: 'whisk', place: hung(0, 178), lies: [-582, -196], leans: 52 },
  { shows: 'turner', place: hung(1, 178), lies: [-396, -176], leans: -80 },
  { shows: 'ladle', place: hung(2, 178), lies: [254, -176], leans: 96 },
  { shows: 'woodenSpoon', place: hung(3, 178), lies: [-206, -206], leans: 72 },
  { shows: 'cleaver', place: hung(4, 178), lies: [-320, -316], leans: 84 },
  { shows: 'board', place: hung(5, 182), lies: [-500, -300], leans: -78 },
  { shows: 'rollingPin', place: hung(6, 214), lies: [-12, -164], leans: 86 },

  { name: 'order1', shows: 'platter', place: [-390, counter + 46], lies: [-110, -310], leans: -5 },
  { name: 'order2', shows: 'plate', place: [-390, counter + 66], lies: [350, -316], leans: 6 },
  { name: 'order3', shows: 'bowl', place: [-390, counter + 106], lies: [112, -216], leans: -12 },
  { shows: 'pot', place: [146, -68 + 59], lies: [150, -306], leans: 4 },

  { shows: 'mugYellow', name: 'mug', place: [362, top + 46], lies: [-614, -318], leans: 18 },
  { shows: 'mugBlue', name: 'mug', place: [514, top + 46], lies: [474, -300], leans: -14 },
  { shows: 'teapot', place: [370, bottom + 63], lies: [434, -186], leans: 10 },
  { shows: 'salt', place: [530, bottom + 55], lies: [566, -172], leans: -56 },
];

export const leftovers: readonly LooseThing[] = [
  { shows: 'fishBone', lies: [-122, -292], leans: 6, bin: '#bin' },
  { shows: 'appleCore', lies: [352, -290], leans: -8, bin: '#bin' },
];

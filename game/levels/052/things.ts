import { picture } from '../../../engine';
import { within } from '../../gameform/items/fits';
import type { Thing } from '../../gameform/storage/things';
import { level52PutItem } from './items';

export const cabinet = [0, 86] as const;
/** Where things stand, from the bottom of the screen's middle. */
const upper = 96;
const lower = -88;
const rail = [508, 128] as const;

/** A holder has to stand in its own place before it takes anything; then it carries that along. */
const inside = (holder: `#${string}`) => ({ after: [holder], into: holder, fixed: true }) as const;
/** What is long stands higher than its cup: it is taken there and in the cup. */
const inCup = (cup: `#${string}`) => ({ ...inside(cup), fits: within(95) });
const onRail = { ...inside('#rail'), anywhereOn: '#rail' } as const;
/** Its front is before what stands in it. */
const front = (shows: string) => [picture('front', { shows })];

const toiletries: readonly Thing[] = [
  { shows: 'lotion', place: [-262, upper + 62], lies: [-410, -196], leans: 40 },
  { shows: 'serum', place: [-87, upper + 66], lies: [130, -214], leans: -70 },
  { shows: 'creamJar', place: [87, upper + 42], lies: [-250, -310], leans: 12 },
  { shows: 'perfume', place: [262, upper + 60], lies: [338, -328], leans: -60 },
  { shows: 'soap', place: [-87, lower + 34], lies: [560, -306], leans: 16 },
  { shows: 'sponge', place: [262, lower + 36], lies: [-20, -326], leans: -14 },
  { shows: 'glassCup', place: [-262, lower + 46], lies: [248, -204], leans: 8, children: front('glassFront') },
  { shows: 'washCup', full: 'pawCup', place: [87, lower + 46], lies: [-140, -200], leans: -10, children: front('washFront') },
  { shows: 'rail', place: rail, lies: [452, -186], leans: 6 },
  { shows: 'brushBig', place: [-280, lower + 92], stands: -38, lies: [-478, -312], leans: 64, ...inCup('#glassCup') },
  { shows: 'comb', place: [-240, lower + 84], stands: -52, lies: [30, -196], leans: 50, ...inCup('#glassCup') },
  { shows: 'toothbrush', place: [66, lower + 86], stands: -40, lies: [-330, -240], leans: -44, ...inCup('#washCup') },
  { shows: 'toothpaste', place: [110, lower + 76], stands: -8, lies: [150, -330], leans: 96, ...inCup('#washCup') },
  { shows: 'towel', place: [rail[0] - 40, rail[1] - 18], lies: [606, -190], leans: -20, ...onRail },
  { shows: 'hairBand', place: [rail[0] + 62, rail[1] - 6], lies: [-366, -334], leans: 24, ...onRail },
];

export const things = toiletries.map((thing): Thing => ({ item: level52PutItem, fits: within(50), ...thing }));

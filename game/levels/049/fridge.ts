import { node, part, picture, type NodeSpec } from '../../../engine';
import { fitted, type Fitting } from '../../gameform/machine/fittings';
import { layer } from '../../gameform/tools/scene';
import { Rubbish } from './bin';
import { cold, fridge, frozen } from './sizes';

/** Whoever pulls instead of tapping feels at once that they are loose. */
const PULL = 24;

/** On the mat, which has no more room between the open door and the edge of a narrow screen. */
const SMALL = 0.9;

const drawer = { name: '抽屉', shows: 'drawer', size: [184, 102], off: { by: 'either', goes: 'out' }, dirt: 'partGrime' } as const;
const shelf = { name: '隔板', shows: 'shelfInside', size: [184, 70], off: { by: 'either', goes: 'lifts' }, dirt: 'shelfDirt' } as const;

/** Clean ones wait on a mat beside the fridge. */
const parts: readonly Fitting[] = [
  { ...shelf, at: [-98, 118], waits: [-85, 166] },
  { ...shelf, at: [98, 118], waits: [85, 166] },
  { ...shelf, at: [-98, -40], waits: [-85, 78] },
  { ...shelf, at: [98, -40], waits: [85, 78] },
  { ...drawer, at: [-98, -216], waits: [-85, -32] },
  { ...drawer, at: [98, -216], waits: [85, -32] },
  { name: '侧槽', shows: 'bin', size: [128, 76], at: [292, 36], off: shelf.off, dirt: 'partGrime', waits: [-85, -142] },
];
export const fittings: readonly Fitting[] = parts.map((part) => ({ ...part, small: SMALL }));

const places = fittings.map(({ name, size, at }) => picture('place', { shows: name === '隔板' ? 'shelfPlace' : 'place', size, at }));

/** Hung at the sides: those on the right are the ones on the left, turned over. */
const tall = { y: 103, closed: 'doorTall', open: 'doorTallOpen' } as const;
const low = { y: -196, closed: 'doorLow', open: 'doorLowOpen' } as const;
const doors = [
  { name: '门1', side: -1, ...tall, wears: 'pawPrints' },
  { name: '门2', side: 1, ...tall, wears: 'notes' },
  { name: '门3', side: -1, ...low, wears: null },
  { name: '门4', side: 1, ...low, wears: null },
] as const;
const HINGE = 218;

const openDoors = doors.map(({ name, side, y, open }) =>
  picture(`${name}开`, { shows: open, at: [side * HINGE, y], anchor: [0, 0.5], scale: [side, 1], hidden: true }),
);
const closedDoors = doors.map(({ name, side, y, closed, wears }) =>
  picture(
    name,
    { shows: closed, at: [side * HINGE, y], anchor: [0, 0.5], scale: [-side, 1] },
    wears ? [picture(wears, { at: [100, 40], scale: [-side, 1] })] : [],
  ),
);

/** Each lies on a shelf or a drawer. */
const rubbish = [
  ['fishBone', -104, 158],
  ['mouldyCheese', 98, 162],
  ['tin', -96, 4],
  ['mouldyBread', 104, 6],
  ['core', -40, -176],
  ['oldBanana', 96, -172],
] as const;

/** Its lamp burns once all doors are open: before, nothing in there looks as if its turn had come. */
const dark = [cold, frozen].map(({ at, size }) => picture('shadow', { shows: 'white', at, size, color: 0x2c3a4a, opacity: 175 }));

/** With all that is in it, on it and before it. */
export const fridgeNode: NodeSpec = node('冰箱_1', { size: fridge }, [
  picture('body'),
  layer('ticket5', 'stains', fridge),
  layer('ticket4', 'grime', fridge),
  layer('ticket3', 'ice', frozen.size, { at: frozen.at }),
  ...openDoors,
  node('placesNode', { id: 'places', hidden: true }, places),
  ...fitted(fittings, PULL),
  layer('ticket2', 'spills', fridge),
  node(
    'rubbishNode',
    {},
    rubbish.map(([name, x, y]) => picture(name, { at: [x, y], with: [part(Rubbish, { bin: '#bin', after: ['#bin'] })] })),
  ),
  node('darkNode', { id: 'dark' }, dark),
  ...closedDoors,
]);

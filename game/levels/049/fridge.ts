import { node, part, picture, the, type NodeSpec, type Place } from '../../../engine';
import { DoorSwitch } from '../../gameform/stage/door-switch';
import { TearDown2 } from '../../gameform/stage/drawer';
import { TearDown1 } from '../../gameform/stage/tear-down';
import { layer } from '../../gameform/tools/scene';
import { fridge, frozen } from './sizes';

/** Parts by name: picture, size in the fridge, and places there. */
export const parts = {
  隔板: {
    shows: 'shelfInside',
    size: [184, 70],
    at: [
      [-98, 118],
      [98, 118],
      [-98, -40],
      [98, -40],
    ],
  },
  抽屉: {
    shows: 'drawer',
    size: [184, 102],
    at: [
      [-98, -216],
      [98, -216],
    ],
  },
  侧槽: { shows: 'bin', size: [128, 76], at: [[292, 36]] },
} as const satisfies Record<string, { shows: string; size: Place; at: readonly Place[] }>;

const isDrawer = (name: string): boolean => name === '抽屉';
const inPlace = Object.entries(parts).flatMap(([name, { shows, size, at }]) =>
  at.map((place, index): NodeSpec => {
    if (!isDrawer(name)) {
      return picture(name, { id: `${name}${index}`, shows, size, at: place, with: [part(TearDown1)] }, [
        picture('dirt', { shows: name === '隔板' ? 'shelfDirt' : 'partGrime', size }),
      ]);
    }
    const [out, inside] = [`drawerOut${index}`, `drawerIn${index}`];
    return node(name, { size, at: place, with: [part(TearDown2, { openDrawer: [`#${out}`], closeDrawer: [`#${inside}`] })] }, [
      picture('in', { id: inside, shows, size }),
      picture('out', { id: out, shows, size, hidden: true }, [picture('dirt', { shows: 'partGrime', size })]),
    ]);
  }),
);
const places = Object.entries(parts).flatMap(([name, { size, at }]) =>
  at.map((place) => picture('place', { shows: name === '隔板' ? 'shelfPlace' : 'place', size, at: place })),
);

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
  picture(`${name}开`, { id: `${name}open`, shows: open, at: [side * HINGE, y], anchor: [0, 0.5], scale: [side, 1], hidden: true }),
);
const closedDoors = doors.map(({ name, side, y, closed, wears }): NodeSpec => {
  const isOpen = [`#${name}open`, ...(name === '门2' ? ['#侧槽0'] : [])] as `#${string}`[];
  const works = part(DoorSwitch, {
    openNode: `#${name}open`,
    closeNode: `#${name}closed`,
    openList: isOpen,
    closeList: [`#${name}closed`],
  });
  return node(name, { id: name, with: [works] }, [
    picture(
      `${name}关`,
      { id: `${name}closed`, shows: closed, at: [side * HINGE, y], anchor: [0, 0.5], scale: [-side, 1] },
      wears ? [picture(wears, { at: [100, 40], scale: [-side, 1] })] : [],
    ),
  ]);
});
export const doorSwitches = doors.map(({ name }) => the(DoorSwitch, `#${name}`));

/** Each lies on a shelf or a drawer. */
const rubbish = [
  ['fishBone', -104, 158],
  ['mouldyCheese', 98, 162],
  ['tin', -96, 4],
  ['mouldyBread', 104, 6],
  ['core', -40, -176],
  ['oldBanana', 96, -172],
] as const;

/** With all that is in it, on it and before it. */
export const fridgeNode: NodeSpec = node('冰箱_1', { id: 'fridge', size: fridge }, [
  picture('body'),
  layer('ticket5', 'stains', fridge),
  layer('ticket4', 'grime', fridge),
  layer('ticket3', 'ice', frozen.size, { at: frozen.at }),
  ...openDoors,
  node('placesNode', { id: 'places', hidden: true }, places),
  node('disassembleNode', { id: 'disassembleNode' }, inPlace),
  layer('ticket2', 'spills', fridge),
  node(
    'rubbishNode',
    { id: 'rubbishNode' },
    rubbish.map(([name, x, y]) => picture(name, { at: [x, y] })),
  ),
  ...closedDoors,
]);

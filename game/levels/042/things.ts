import { node, type NodeSpec } from '../../../engine';
import { Common } from '../../core/common/common';
import type { Fit } from '../../gameform/items/fits';
import type { Thing } from '../../gameform/storage/things';
import { DriverItem, level42PutItem, ScrewItem } from './items';

const item = level42PutItem;
/** They are small, and thumbs are not. */
const fits: Fit = (thing, place) => {
  const { x, y } = Common.toNodeSpaceAR(place, thing.parent);
  return Math.abs(thing.x - x) < place.width + thing.width / 2 && Math.abs(thing.y - y) < 5 * place.height;
};
/** Where a screwdriver turns. */
const tip: NodeSpec = node('screw', { at: [0, 67], size: [16, 16] });

const tools: readonly Thing[] = [
  { shows: 'hammer', place: [-372, 92], lies: [-250, -262], leans: 60 },
  { shows: 'wrench', place: [-214, 92], lies: [560, 96], leans: -30 },
  { shows: 'pliers', place: [-56, 92], lies: [132, -270], leans: 110 },
  { shows: 'tape', place: [92, 92], lies: [-470, -290], leans: 14 },
  { shows: 'socketBox', name: '套筒盒', place: [310, 92], lies: [442, -280], leans: -8 },
  { shows: 'driverRed', name: '螺丝刀平', place: [-412, -74], lies: [-70, -290], leans: 84, item: DriverItem, children: [tip] },
  { shows: 'driverBlue', name: '螺丝刀平1', place: [-346, -74], lies: [572, -116], leans: 24, item: DriverItem, children: [tip] },
];
const bits: readonly Thing[] = ['螺丝刀头 1', '螺丝刀头 副本 2', '螺丝刀头 副本'].map((name, index) => ({
  shows: `bit${index + 1}`,
  name,
  place: [-262 + index * 54, -92],
  lies: (
    [
      [-400, -214],
      [-330, -334],
      [262, -330],
    ] as const
  )[index]!,
  leans: [70, -50, 30][index]!,
  fits,
}));
const sockets: readonly Thing[] = ['套筒组合1', '套筒组合2', '套筒组合3'].map((name, index) => ({
  shows: `socket${index + 1}`,
  name,
  place: [-66 + index * 78, -92],
  lies: (
    [
      [66, -338],
      [596, 12],
      [318, -256],
    ] as const
  )[index]!,
  leans: [0, 12, -16][index]!,
  fits,
}));
const screws: readonly Thing[] = (
  [
    [-160, -336],
    [210, -216],
    [622, -262],
    [-604, -318],
  ] as const
).map((lies, index) => ({
  shows: 'screw',
  name: '可换头',
  place: [196 + index * 62, -92],
  lies,
  leans: [100, -70, 30, 150][index]!,
  item: ScrewItem,
}));

export const things: readonly Thing[] = [...tools, ...bits, ...sockets, ...screws].map((thing) => ({ item, ...thing }));

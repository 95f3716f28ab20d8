import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { vessels } from '../../../art/kitchen/sizes';
import { comesOff } from '../../gameform/items/comes-off';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { layer, ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap110 } from './map';
import { size } from './sizes';

const at = [-90, -30] as const;
const inBasin = vessels.bigBowl.inside.at;

const lumps: readonly { shows: string; at: Place; scale?: number; angle?: number }[] = [
  { shows: 'lump4', at: [-220, 132], scale: 0.84, angle: 12 },
  { shows: 'lump1', at: [-240, 46], angle: -8 },
  { shows: 'lump4', at: [-228, -58], scale: 1.1, angle: 130 },
  { shows: 'lump3', at: [-256, -150], angle: 10 },
  { shows: 'lump4', at: [-146, -136], angle: -10 },
  { shows: 'lump2', at: [-52, -104], angle: -4 },
  { shows: 'lump4', at: [58, -142], scale: 1.1, angle: 160 },
  { shows: 'lump1', at: [-50, -184], scale: 0.9 },
  { shows: 'lump3', at: [164, -182], scale: 0.96, angle: 8 },
  { shows: 'lump4', at: [262, -160], angle: 76 },
  { shows: 'lump1', at: [84, -44], scale: 0.74, angle: -24 },
];
const rubbish: readonly { shows: string; at: Place; angle?: number }[] = [
  { shows: 'binBag', at: [-284, -84], angle: 66 },
  { shows: 'gum', at: [196, -46], angle: 14 },
  { shows: 'leaf1', at: [-84, 132], angle: 20 },
  { shows: 'leaf2', at: [318, -96], angle: -20 },
];

const coat = (name: string, shows: string, wiped = false): NodeSpec =>
  layer(name, shows, size, { unit: 1.3, wiped, edge: wiped ? 'mud' : 'foam' });

/** A shoe has fallen into a puddle, and into more. */
export const level110 = levelScene(110, levelMap110, { puddle: '#puddle', towel: '#towel', basin: '#basin', imgEnd: '#imgEnd' }, 'garden', [
  picture('towel', { id: 'towel', at: [at[0], at[1] - 196], hidden: true }),
  watchingCat({ at: [-570, -260], scale: 0.5 }),
  node('roleNode', { at, size }, [
    picture('clean'),
    layer('ticket5', 'wet', size, { unit: 1.3, edge: 'film', hidden: true }),
    coat('香皂ticket', 'stained', true),
    coat('ticket4', 'grey', true),
    coat('ticket3', 'muddy', true),
    coat('ticket2', 'lather'),
    coat('洗衣粉ticket', 'lather'),
    layer('洗衣液ticket', 'lather', size, { unit: 1.3, wiped: false, edge: 'foam', color: 0xf0e2ff }),
    ticket('ticket8', { size, wiped: true }, []),
    layer('ticket6', 'coloured', size, { unit: 1.3, wiped: false, edge: 'paint' }),
  ]),
  node('nitu', { at }, [
    picture('puddle', { id: 'puddle', at: [0, -204] }),
    ...lumps.map(({ shows, ...lies }, index) => picture(`图层${index + 1}`, { shows, ...lies })),
    ...rubbish.map(({ shows, ...lies }, index) =>
      picture(`dirty${index + 1}`, { shows, ...lies, with: [comesOff({ way: 20, goes: 'fades', rests: true })] }),
    ),
  ]),
  node('box', { at: [-60, -90], hidden: true }, [
    node('bowl', { size: vessels.bigBowl.size }, [
      picture('basin'),
      picture('试剂1', { shows: 'liquid', at: inBasin, hidden: true }),
      picture('试剂2', { shows: 'suds', at: inBasin, hidden: true }),
    ]),
  ]),
  node('boxBowl', { id: 'basin', at: [372, -262], size: [190, 120], hidden: true }, [
    picture('basin', { scale: 0.42 }),
    picture('suds', { at: [inBasin[0] * 0.42, inBasin[1] * 0.42], scale: 0.42 }),
  ]),
  picture('imgEnd', { id: 'imgEnd', shows: 'coloured', at, hidden: true }),
  toolTray(
    [
      tool('铲子', { size: [170, 170], held: [30, -30], tip: [-36, 36] }),
      tool('洗衣液', { size: [148, 206], scale: 0.8, tip: [-18, 96] }),
      tool('洗衣粉', { size: [148, 212], scale: 0.8, tip: [-20, 96] }),
      tool('刷子', grip('smallBrush', 0.84), [picture('load', { shows: 'dab', at: [-40, 52], hidden: true })]),
      tool('打磨机', grip('polisher', 0.68)),
      tool('水枪', grip('washerGun', 0.7)),
      tool('刷子1', grip('scrubbingBrush', 0.8), [picture('load', { shows: 'dab', at: [10, -34], hidden: true })]),
      tool('刷子2', { size: [138, 102], held: [0, 16], tip: [0, -40], tipSize: [90, 40] }),
      tool('水枪1', { ...grip('washerGun', 0.7), shows: '水枪' }),
      tool('吹风机', grip('hairDryer', 0.78)),
      tool('染剂', { size: [110, 190], held: [4, -30], tip: [-130, 64] }),
    ],
    { columns: 1, places: 1 },
  ),
]);

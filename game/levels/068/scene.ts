import { node, part, picture, type NodeSpec } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { strewn } from '../../gameform/machine/strewn';
import { Beckon } from '../../gameform/tools/guide';
import { layer, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { carpetScene } from './carpet';
import { shyCat } from './cat';
import { levelMap68 } from './map';
import { axis, inHead, parts } from './parts';
import { pleats, roller } from './sizes';

const middle = [-10, -52] as const;
const at = [-40, -36] as const;
const bodySize = [576, 360] as const;
const cupSize = [476, 408] as const;
const headSize = [252, 430] as const;
const filterSize = [420, 420] as const;
const unit = 1.8;
const sprayed = { unit, wiped: false, edge: 'foam' } as const;

const boards = [
  node('clean1', { at, size: bodySize, hidden: true }, [
    picture('part', { shows: 'body', size: bodySize }),
    layer('海绵擦ticket2', 'bodyGrime', bodySize, { unit }),
    layer('清洁剂ticket1', 'bodyFoam', bodySize, sprayed),
  ]),
  node('clean2', { at, size: cupSize, hidden: true }, [
    picture('part', { shows: 'cup', size: cupSize }),
    layer('海绵擦ticket2', 'cupGrime', cupSize, { unit }),
    layer('清洁剂ticket1', 'cupFoam', cupSize, sprayed),
  ]),
  node('clean3', { at, size: headSize, hidden: true }, [
    picture('part', { shows: 'head', size: headSize }),
    picture('roller', { at: [inHead[0] * 1.48, 0], size: [roller[0] * 1.48, roller[1] * 1.48] }),
    layer('水枪ticket3', 'headGrime', headSize, { unit, edge: 'hair' }),
    layer('清洁剂ticket1', 'headSpray', headSize, { ...sprayed, opacity: 165 }),
    layer('刷子ticket2', 'headFoam', headSize, sprayed),
  ]),
  node('clean4', { at, size: filterSize, hidden: true }, [
    picture('part', { shows: 'pleats', size: filterSize }),
    layer('海绵擦ticket1', 'pleatsDust', filterSize, { unit: unit * (filterSize[0] / pleats[0]), edge: 'film' }),
  ]),
];

/** It lies in the light when it wants to be pressed. */
const latch = (x: number): NodeSpec =>
  node('latch', { at: [x, axis], size: [96, 96] }, [
    picture('due', { shows: 'toolSpotChosen', scale: 0.9, hidden: true, with: [part(Beckon)] }),
    picture('look', { shows: 'latch' }),
  ]);

/** A vacuum cleaner on an old towel, on the floor of a room with a carpet that nobody has seen for long. */
export const level68 = levelScene(
  68,
  levelMap68,
  {
    roleNode: '#machine',
    machineNode: '#machine',
    cleanNode: '#cleanNode',
    carpetNode: '#carpetNode',
    towelNode: '#towel',
    catNode: '#cat',
  },
  'floor',
  [
    picture('towel', { id: 'towel', at: [-10, -34] }),
    node('cleanNode', { id: 'cleanNode' }, boards),
    node('machine', { id: 'machine', at: middle, size: [1334, 700] }, [
      picture('初始风管', { shows: 'duct', at: [-92, axis] }),
      ...[-198, 14].map(latch),
      ...strewn(parts),
    ]),
    carpetScene,
    watchingCat({ id: 'cat', at: [-580, -256], scale: 0.5 }, shyCat),
    toolTray(
      [
        tool('清洁剂', { size: [74, 134], held: [8, -40], tip: [-34, 56] }),
        tool('海绵擦', { size: [112, 112], held: [30, -30], tip: [-10, 10] }),
        tool('刷子', { size: [119, 119], held: [36, -36], tip: [-30, 40] }),
        tool('水枪', { size: [97, 133], held: [22, -34], tip: [-40, 58] }),
      ],
      { columns: 1 },
    ),
  ],
);

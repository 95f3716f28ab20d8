import { node, picture } from '../../../engine';
import { plug } from '../../gameform/items/plug';
import { levelScene } from '../../gameform/level/scene';
import { strewn } from '../../gameform/machine/strewn';
import { leaps } from '../../gameform/storage/cat-wins';
import { grip } from '../../gameform/tools/grips';
import { layer, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { wiseCat } from './cat';
import { levelMap63 } from './map';
import { parts } from './parts';
import { plugItemNode63 } from './plug';
import { screen } from './screen';
import { bench, front, knob } from './sizes';

const middle = [-40, -36] as const;

/** What is washed, one after the other: each under its dirt and its foam. */
const washed = [
  { shows: 'front', size: bench.front },
  { shows: 'tube', size: bench.tube },
  { shows: 'speaker', size: bench.speaker },
  { shows: 'box', size: bench.box },
] as const;
const boards = washed.map(({ shows, size }, index) =>
  node(`clean${index + 1}`, { at: middle, size, hidden: true }, [
    picture('part', { shows, size }),
    layer('海绵擦ticket2', `${shows}Grime`, size),
    layer('清洁剂ticket1', `${shows}Foam`, size, { wiped: false, edge: 'foam' }),
  ]),
);
const electronics = node('clean5', { at: middle, size: bench.board, hidden: true }, [
  picture('mainboard', { size: bench.board }),
  layer('刷子ticket12', 'boardDust', bench.board, { edge: 'film' }),
  layer('蓝光ticket12', 'solder', bench.board, { wiped: false, edge: 'paint' }),
]);

/** A cutting mat in the living room, and on it an old television. */
export const level63 = levelScene(
  63,
  levelMap63,
  {
    roleNode: '#machine',
    machineNode: '#machine',
    cleanNode: '#cleanNode',
    plugNode: '#plugNode',
    goodItemNode: '#good',
    newsNode: '#news',
    dramaNode: '#drama',
    matNode: '#mat',
    standNode: '#stand',
    catNode: '#cat',
  },
  'livingRoom',
  [
    picture('mat', { id: 'mat', at: [-20, -30] }),
    picture('stand', { id: 'stand', at: [0, -396], hidden: true }),
    plug(plugItemNode63, { socket: [572, 60], from: [180, -196], leaves: [90, -40], lies: [566, -190], leans: 20 }),
    node('cleanNode', { id: 'cleanNode' }, [...boards, electronics]),
    watchingCat(
      { id: 'cat', at: [-580, -256], scale: 0.5, with: [leaps('#machine', { at: [-120, 186], after: 0.7, plays: 'asleep', scale: 0.52 })] },
      wiseCat,
    ),
    node('machine', { id: 'machine', at: middle, size: [1334, 700] }, [
      picture('antenna', { shows: 'bentAntenna', at: [190, 254] }),
      picture('后壳', { shows: 'box', at: [0, -10] }, [picture('dirt', { shows: 'boxGrime' })]),
      ...strewn(parts),
      node('goodItemNode', { id: 'good', size: front, hidden: true }, [
        ...screen,
        picture('due', { shows: 'toolSpotChosen', at: knob, scale: 1.2, hidden: true }),
        picture('开关', { shows: 'switch', at: knob }),
      ]),
    ]),
    toolTray(
      [
        tool('清洁剂', { size: [74, 134], held: [8, -40], tip: [-34, 56] }),
        tool('海绵擦', { size: [112, 112], held: [30, -30], tip: [-10, 10] }),
        tool('刷子', { size: [119, 119], held: [36, -36], tip: [-30, 40] }),
        tool('蓝光', grip('torch', 0.6)),
      ],
      { columns: 1 },
    ),
  ],
);

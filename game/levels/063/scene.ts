import { node, part, picture } from '../../../engine';
import { plug } from '../../gameform/items/plug';
import { levelScene } from '../../gameform/level/scene';
import { levelChangeSpri } from '../../gameform/skill/change-spri';
import { machine, type PartRow } from '../../gameform/skill/scene';
import { leaps } from '../../gameform/storage/cat-wins';
import { layer, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { wiseCat } from './cat';
import { levelMap63 } from './map';
import { plugItemNode63 } from './plug';
import { screen } from './screen';
import { bench, front, hole } from './sizes';

const middle = [-40, -36] as const;
const knob = [165, 98] as const;

/** From the back to the front. */
const parts: readonly PartRow[] = [
  { name: '主板2', shows: 'board2', at: [-136, 74], heldBy: ['显示器'] },
  { name: '主板3', shows: 'board3', at: [14, 74], heldBy: ['显示器'] },
  { name: '主板4', shows: 'board4', at: [-62, -44], heldBy: ['显示器'] },
  { name: '显示器', shows: 'tube', at: hole.at, dirt: 'tubeGrime', heldBy: ['外壳'], after: ['主板2', '主板3', '主板4'] },
  { name: '主板1', shows: 'board1', at: [165, 72], heldBy: ['外壳'] },
  { name: '喇叭', shows: 'speaker', at: [165, -90], size: [122, 122], dirt: 'speakerGrime', heldBy: ['外壳'] },
  {
    name: '外壳',
    shows: 'front',
    at: [0, 0],
    dirt: 'frontGrime',
    heldBy: ['开关', '按钮'],
    after: ['显示器', '喇叭', '主板1'],
  },
  { name: '按钮', shows: 'button', at: [165, 2], after: ['外壳'] },
  { name: '开关', shows: 'switch', at: knob, after: ['外壳'] },
];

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
    machine(
      { at: middle, size: [1334, 700] },
      [
        picture('antenna', { shows: 'bentAntenna', at: [70, 254], with: [part(levelChangeSpri, { spriArr: [{ picture: 'antenna' }] })] }),
        picture('后壳', { shows: 'box', at: [0, -10], with: [part(levelChangeSpri)] }, [picture('泥', { shows: 'boxGrime' })]),
      ],
      parts,
      [node('goodItemNode', { id: 'good', size: front, hidden: true }, [...screen, picture('开关', { shows: 'switch', at: knob })])],
    ),
    watchingCat(
      { id: 'cat', at: [-580, -256], scale: 0.5, with: [leaps('#machine', { at: [-120, 186], after: 0.7, plays: 'asleep' })] },
      wiseCat,
    ),
    toolTray(
      [
        tool('清洁剂', { size: [74, 134], held: [8, -40], tip: [-34, 56] }),
        tool('海绵擦', { size: [112, 112], held: [30, -30], tip: [-10, 10] }),
        tool('刷子', { size: [119, 119], held: [36, -36], tip: [-30, 40] }),
        tool('蓝光', { size: [118, 118], held: [36, -36], tip: [-38, 38] }),
      ],
      { columns: 1 },
    ),
  ],
);

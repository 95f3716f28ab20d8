import { frame, picture } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { closing, endPicture } from './closing';
import { dress } from './dress';
import { levelMap60 } from './map';

const wetTools = [
  tool('洗衣粉', { size: [120, 160], held: [0, -48], tip: [-16, 94] }),
  tool('刷子', { size: [120, 160], held: [-50, -50], tip: [38, 50] }),
  tool('花洒', { size: [130, 170], held: [42, -46], tip: [-24, 25] }),
  tool('洗衣液', { shows: '洗衣液无盖', size: [120, 160], held: [0, -48], tip: [-18, 104] }, [
    picture('logoNew', { shows: 'cap', at: [0, 58] }),
  ]),
  tool('香皂', { size: [120, 120], held: [36, -30], tip: [-8, 8] }),
  tool('漂白剂', { size: [110, 160], held: [0, -20], tip: [-6, 73] }),
];
const dryTools = [
  tool('吹风机', { size: [140, 160], tip: [-66, 44] }),
  tool('烫斗', { size: [140, 140], held: [30, 10], tip: [-28, -27] }),
];

/** A dress on a washing board, and the tools in the order of their turns. */
export const level60 = levelScene(
  60,
  levelMap60,
  {
    water: '#water',
    qunzi: '#qunzi',
    imgEnd: '#imgEnd',
    areaNode: '#area',
    waters: ['texture/污水1', 'texture/污水2', 'texture/污水3'].map((name) => frame(name)),
  },
  'laundry',
  [
    watchingCat({ at: [-560, -240], scale: 0.5 }),
    dress([-130, -62]),
    toolTray([...wetTools, ...dryTools], { places: 6, width: 160 }),
    closing,
    endPicture,
  ],
);

import { node, picture } from '../../../engine';
import { words } from '../../core/windows/parts';
import { levelScene } from '../../gameform/level/scene';
import { single } from '../../gameform/steps/pair';
import { grip } from '../../gameform/tools/grips';
import { tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { singer } from './face';
import { levelMap132 } from './map';
import { outfit } from './outfit';

const prints = ['tent', 'lake', 'summit'] as const;

/** His room, the morning after the last concert. */
export const level132 = levelScene(132, levelMap132, { lensCase: '#lensCase', story: '#story', photo: '#photo' }, 'bedroom', [
  watchingCat({ at: [-560, -250], scale: 0.5 }),
  singer([-170, -40], 0.82),
  node('美瞳盒', { id: 'lensCase', at: [196, -240] }, [
    picture('lensCase', { scale: 1.1 }),
    picture('左', { shows: 'lensPiece', at: [-46, 0], scale: 0.62, hidden: true }),
    picture('右', { shows: 'lensPiece', at: [46, 0], scale: 0.62, hidden: true }),
  ]),
  ...outfit(0.86),
  node(
    '故事',
    { id: 'story', at: [20, 34], scale: 1.24 },
    prints.map((name, index) =>
      node(name, { hidden: true, angle: [-3, 2, -1][index] }, [picture('print', { shows: name }), words(`say-${name}`, { at: [0, -262] })]),
    ),
  ),
  picture('照片', { id: 'photo', shows: 'selfie', at: [0, 20], angle: 4, hidden: true }),
  toolTray(
    [
      tool('眼瞳夹', { shows: 'lensTweezers', size: [136, 136], held: [36, -36], tip: [-54, 54], tipSize: [30, 30] }),
      tool('梳子', { shows: 'hairComb', size: [130, 122], held: [28, -28], tip: [-16, 16], tipSize: [70, 70] }),
      tool('发胶', { ...grip('sprayBottle', 0.66), shows: 'spray', tipSize: [60, 60] }),
      tool('卸妆巾', { shows: 'packet', size: [120, 92], tip: [0, 0] }, [picture('tissue', { at: [0, 26] })]),
      tool('眉笔', { ...grip('eyebrowPencil', 0.78), shows: 'browPencil' }),
      single('胡子', 'beard', { size: [150, 100], small: 0.3 }),
    ],
    { columns: 2, width: 130 },
  ),
]);

import { node, part, Particles, picture, type Emission } from '../../../engine';
import { panel, words } from '../../core/windows/parts';
import { plug } from '../../gameform/items/plug';
import { song } from '../../gameform/effects/song';
import { levelScene } from '../../gameform/level/scene';
import { swipeSign } from '../../gameform/level/swipe-sign';
import { tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { singingCat } from './cat';
import { cleanParts, fan, pieces } from './fan';
import { levelMap59 } from './map';
import { level59PutPlug } from './plug';

const middle = [30, -30] as const;

const wind: Emission = {
  shows: 'mist',
  rate: 34,
  life: [0.5, 0.9],
  speed: [260, 620],
  spread: 180,
  area: [220, 220],
  size: [0.5, 1.1],
  scale: [0.3, 1.8],
  opacity: [0, 1, 0],
  tint: [0xffffff, 0xa9e0f2, 0x8fd4ec],
};

/** A fan in the living room: it has stood in the attic since last summer. */
export const level59 = levelScene(
  59,
  levelMap59,
  {
    roleNode: '#body',
    bodyNode: '#body',
    keys: '#keys',
    plugNode: '#plugNode',
    windNode: '#wind',
    eatMealNode: '#dinner',
    pullSign: '#pull',
  },
  'livingRoom',
  [
    plug(level59PutPlug, { socket: [424, -120], from: [186, -316], leaves: [70, -20], lies: [374, -290], leans: -60 }),
    node('fanNode', { at: middle }, [fan, ...pieces]),
    swipeSign('pull', [290, 100], 'right'),
    node('windNode', { id: 'wind', at: [middle[0], middle[1] + 124], hidden: true }, [
      node('wind', { with: [part(Particles, { emits: wind })] }),
      node('song', { at: [-270, -190], with: [part(Particles, { emits: song })] }),
    ]),
    watchingCat({ at: [-488, -258], scale: 0.5 }, singingCat),
    cleanParts,
    toolTray(
      [
        tool('鸡毛掸子_1', { shows: '鸡毛掸子', size: [110, 110], held: [36, -36], tip: [-30, 30] }),
        tool('除锈剂_4', { shows: '除锈剂', size: [90, 124], held: [4, -40], tip: [-14, 58] }),
        tool('钢丝球_5', { shows: '钢丝球', size: [112, 106], held: [26, -30], tip: [-8, 10] }),
        tool('清洁剂_2', { shows: '清洁剂', size: [100, 112], held: [4, -40], tip: [-34, 56] }),
        tool('毛巾_3', { shows: '毛巾', size: [116, 112], held: [30, -30], tip: [-6, 6] }),
      ],
      { columns: 1 },
    ),
    panel('eatMealNode', [290, 280], { id: 'dinner', at: [430, 112], hidden: true }, [
      picture('dinner', { at: [0, 34] }),
      words('dinner-time', { at: [0, -88] }),
    ]),
  ],
);

import { node, part, Particles, picture, type Emission } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { pair } from '../../gameform/steps/pair';
import { grip } from '../../gameform/tools/grips';
import { tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { face } from './face';
import { levelMap117 } from './map';

const colours = ['1', '2', '3'];
const pans = colours.map((colour, index) => picture(colour, { shows: `pan${colour}`, at: [0, (1 - index) * 84] }));
const tips = colours.map((colour) => picture(colour, { shows: `tip${colour}`, hidden: true }));

const falling: Emission = {
  shows: 'petal', rate: 14, life: [4, 6], speed: [60, 120], angle: -110, spread: 24, gravity: 16, area: [1500, 20], size: [0.7, 1.3],
  opacity: [0, 1, 1, 0], turn: [-180, 180], spin: [-120, 120],
}; // prettier-ignore

/** Between two scenes of a costume film: a chair, a mirror, and all that makes a princess. */
export const level117 = levelScene(
  117,
  levelMap117,
  { brow: '#brow', palette: '#palette', clapper: '#clapper', petals: '#petals' },
  ['dressingRoom', 'garden'],
  [
    watchingCat({ at: [-560, -240], scale: 0.5 }),
    picture('clapper', { id: 'clapper', at: [-476, -316], scale: 0.6 }),
    face([-150, -26], 0.8),
    node('petals', { id: 'petals', at: [120, 400], hidden: true, with: [part(Particles, { emits: falling })] }),
    picture('眼影盘', { id: 'palette', shows: 'palette', at: [206, -220], hidden: true }, pans),
    toolTray(
      [
        tool('刮刀', { shows: 'razor', size: [117, 117], held: [32, -32], tip: [-36, 36], tipSize: [36, 36] }),
        pair('刘海卷', 'roller', { at: [0, 0], size: [130, 110], small: 0.5, apart: 56 }),
        tool('梳子', { ...grip('comb', 0.62), shows: 'comb' }),
        tool('湿纸巾', { shows: 'packet', size: [106, 82], tip: [0, 0] }, [picture('tissue', { at: [0, 24] })]),
        tool('美妆蛋', { shows: 'egg', size: [84, 107], held: [0, -18], tip: [0, 26], tipSize: [60, 60] }),
        pair('美瞳', 'lensPiece', { at: [0, 0], size: [125, 100], small: 0.42, apart: 54 }),
        tool('画眉', { ...grip('eyebrowPencil', 0.72), shows: 'browPencil' }),
        tool('眼影', { ...grip('brushSmall', 0.74), shows: 'shadowBrush', tipSize: [30, 30] }, [node('load', { at: [-39, 39] }, tips)]),
        pair('睫毛', 'lashes', { at: [0, 0], size: [130, 100], small: 0.36, apart: 56 }),
        tool('口红', { ...grip('lipstick', 0.68), shows: 'lipstick', tipSize: [30, 30] }),
        pair('耳环', 'earring', { at: [0, 0], size: [120, 120], small: 0.8, apart: 46 }),
      ],
      { columns: 3, width: 122 },
    ),
  ],
);

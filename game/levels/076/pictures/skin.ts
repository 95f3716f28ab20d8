import { cut, onSkin } from '../../../../art/face';
import { outline } from '../../../../art/face/head';
import type { Pictures } from '../../../../art/picture';
import { blur, glow, lit } from '../../../../art/style';
import { both, many, oval, shape, stroke } from '../../../../art/shapes';
import { girl } from './girl';

const patch = (x: number, y: number, rx: number, ry: number, hue: string, strength: number): string => oval(x, y, rx, ry, glow(`${hue} ${strength}`,
  `${hue} ${strength * 0.6}`, `${hue} 0`));
const light = (x: number, y: number, rx: number, ry: number, strength = 0.8): string => oval(x, y, rx, ry, glow(`#ffffff ${strength}`, `#ffffff ${strength * 0.45}`,
  '#ffffff 0'));

const spots = [[-132, 96, 5], [-88, 112, 4], [118, 86, 5], [146, 106, 4], [36, -126, 5], [-64, -138, 4]] as const;
const redness =
  patch(-118, 98, 82, 54, '#ff6a5c', 0.5) + patch(118, 98, 82, 54, '#ff6a5c', 0.5) + patch(0, 88, 40, 30, '#ff6a5c', 0.4) + patch(6, -130, 84, 38, '#ff5c50', 0.3) +
  many(spots, ([x, y, r]) => oval(x, y, r * 1.9, r * 1.9, glow('#f0483c 0.6', '#f0483c 0')) + oval(x, y, r, r, '#ee6a5a') +
    oval(x - r * 0.3, y - r * 0.35, r * 0.35, r * 0.3, '#fff', 'opacity=".8"'));

/** Nothing that hurts, but it tells the player where the brush has not been. */
const uneven = [
  [-150, -120, 50, 34], [-60, -160, 56, 26], [40, -140, 60, 30], [140, -116, 46, 40], [-186, -30, 26, 60], [188, -20, 26, 62], [-20, -92, 50, 24], [-178, 70, 34, 44],
  [176, 76, 36, 44], [-64, 116, 40, 26], [70, 118, 40, 28], [-120, 150, 44, 30], [122, 152, 44, 28], [-44, 206, 50, 20], [56, 204, 48, 22], [0, 40, 18, 50],
] as const;
const specks = [[-170, -70, 4], [-100, -130, 3.5], [88, -150, 4], [164, -60, 4], [-182, 30, 3.5], [-150, 120, 4], [-84, 168, 4], [30, 204, 3.5],
  [104, 176, 4], [180, 36, 3.5], [150, 124, 4], [-6, -120, 3.5]] as const;
const freckled = many(uneven, ([x, y, rx, ry]) => patch(x, y, rx, ry, '#f08a70', 0.25)) + many(specks, ([x, y, r]) => oval(x, y, r, r, '#d98660', 'opacity=".32"'));
const even = shape(outline(girl), lit('#fff2e6', '#ffdec4', '#f9be9c')) +
  both(patch(-124, 104, 60, 40, '#ff9a8e', 0.26) + light(-120, 74, 54, 17, 0.85) + light(-176, -40, 14, 46, 0.4)) + light(0, -132, 92, 36, 0.85) + light(0, 206, 32, 10, 0.7);

const bag = shape('M-152 62C-138 98 -66 100 -46 66C-66 80 -128 82 -152 62Z', '#7d6ab0', `opacity=".5" ${blur(3)}`) +
  stroke('M-138 80C-118 94 -82 94 -64 82', 4, '#8a5f86', 'opacity=".45"');

const drop = (x: number, y: number, r: number): string => oval(x, y, r, r * 1.1, '#ffffff', 'opacity=".4"') + oval(x - r * 0.3, y - r * 0.35, r * 0.35, r * 0.35, '#fff');
const drops = [[-170, 40, 6], [-150, 130, 5], [-84, 150, 6], [-40, 116, 4], [60, 128, 5], [104, 152, 7], [164, 60, 5], [152, 128, 6], [-120, -96, 5],
  [-30, -160, 6], [48, -108, 4], [100, -140, 6], [140, -70, 5], [-160, -60, 5], [-26, 204, 5], [30, 196, 4]] as const;
const wet = shape(outline(girl), '#eafaff', 'opacity=".18"') + both(light(-116, 78, 66, 24, 1) + light(-166, -30, 18, 56, 0.7)) + light(0, -134, 110, 42, 1) +
  light(0, 52, 13, 40, 1) + light(0, 204, 42, 14, 1) + many(drops, ([x, y, r]) => drop(x, y, r));

export const skin: Pictures = {
  redness: cut('skin', onSkin(girl, redness), 1),
  fresh: cut('skin', onSkin(girl, freckled), 1),
  even: cut('skin', onSkin(girl, even)),
  wet: cut('skin', onSkin(girl, wet), 1),
  eyeBags: cut('eyeBags', both(bag), 1),
  blush: cut('cheeks', onSkin(girl, both(patch(-138, 92, 64, 40, '#ff7a80', 0.56) + light(-152, 74, 22, 7, 0.55))), 1),
};

import { cut, onSkin, type Person } from '../../../../../art/face';
import { blushOn, evenSkin, patch, wetSkin } from '../../../../../art/face/make-up';
import type { Pictures } from '../../../../../art/picture';
import { blur, glow } from '../../../../../art/style';
import { both, many, oval, shape, stroke } from '../../../../../art/shapes';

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
const bag = shape('M-152 62C-138 98 -66 100 -46 66C-66 80 -128 82 -152 62Z', '#7d6ab0', `opacity=".5" ${blur(3)}`) +
  stroke('M-138 80C-118 94 -82 94 -64 82', 4, '#8a5f86', 'opacity=".45"');

export const skin = (person: Person): Pictures => ({
  redness: cut('skin', onSkin(person, redness), 1),
  fresh: cut('skin', onSkin(person, freckled), 1),
  even: evenSkin(person),
  wet: wetSkin(person),
  eyeBags: cut('eyeBags', both(bag), 1),
  blush: blushOn(person),
});

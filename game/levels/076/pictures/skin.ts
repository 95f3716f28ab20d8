import type { Pictures } from '../../../../art/picture';
import { blur, colour, down, glow, inside, lit, mirrored, relief } from '../../../../art/style';
import { both, many, oval, shape, stroke } from '../../../../art/shapes';
import { cut } from './part';

const face = mirrored([0, -205], [122, -205, 205, -136, 208, -16], [211, 64, 186, 126, 134, 176], [96, 212, 48, 228, 0, 228]);
const volume = relief({ depth: 7, light: '#fff6e8 0.6', dark: '#b4562c 0.3' });
const soft = relief({ depth: 3, light: '#ffffff 0.5', dark: '#a8483c 0.3' });
const line = '#c9774f';

const ear = `<g ${soft}>${oval(-212, 34, 29, 42, lit('#ffeedd', '#ffd7b8', '#f6b892'))}</g>${stroke('M-222 14C-234 32 -224 56 -212 58', 5, line, 'opacity=".4"')}`;

const neckline = 'M-196 296C-150 330 -60 352 0 352C60 352 150 330 196 296';
const bust =
  `<g ${volume}>${shape('M-62 170H62V330C40 350 -40 350 -62 330Z', '#fbc49f')}</g>${oval(0, 222, 62, 30, line, 'opacity=".3"')}` +
  `<g ${volume}>${shape('M-256 400C-250 306 -190 284 -66 268C-40 330 40 330 66 268C190 284 250 306 256 400Z', '#fdd0ae')}</g>` +
  stroke('M-96 300C-70 312 -44 316 -22 312M96 300C70 312 44 316 22 312', 5, line, 'opacity=".3"') +
  `<g ${relief({ depth: 6, light: '#ffffff 0.7', dark: '#7a2e5e 0.3' })}>${shape(`M-258 400C-256 330 -236 306 ${neckline.slice(1)}C236 306 256 330 258 400Z`, down('#c9a4ec', '#9a6fd0'))}</g>` +
  stroke(neckline, 13, '#fff6fb') + stroke(neckline, 4, colour.pink, 'stroke-dasharray="1 11"');

const patch = (x: number, y: number, rx: number, ry: number, hue: string, strength: number): string => oval(x, y, rx, ry, glow(`${hue} ${strength}`, `${hue} ${strength * 0.6}`, `${hue} 0`));
const light = (x: number, y: number, rx: number, ry: number, strength = 0.8): string => oval(x, y, rx, ry, glow(`#ffffff ${strength}`, `#ffffff ${strength * 0.45}`, '#ffffff 0'));

const spots = [[-132, 96, 5], [-88, 112, 4], [118, 86, 5], [146, 106, 4], [36, -126, 5], [-64, -138, 4]] as const;
const redness =
  patch(-118, 98, 82, 54, '#ff6a5c', 0.5) + patch(118, 98, 82, 54, '#ff6a5c', 0.5) + patch(0, 88, 40, 30, '#ff6a5c', 0.4) + patch(6, -130, 84, 38, '#ff5c50', 0.3) +
  many(spots, ([x, y, r]) => oval(x, y, r * 1.9, r * 1.9, glow('#f0483c 0.6', '#f0483c 0')) + oval(x, y, r, r, '#ee6a5a') + oval(x - r * 0.3, y - r * 0.35, r * 0.35, r * 0.3, '#fff', 'opacity=".8"'));

// The same skin from the first step to the last: only rested, and with light on it.
const tired = lit('#fbe9da', '#f8d5bb', '#efb797');
const rested = lit('#ffeedd', '#ffd7b8', '#f6b892');
/** Nothing that hurts, but it tells the player where the brush has not been. */
const uneven = [
  [-150, -120, 50, 34], [-60, -160, 56, 26], [40, -140, 60, 30], [140, -116, 46, 40], [-186, -30, 26, 60], [188, -20, 26, 62], [-20, -92, 50, 24], [-178, 70, 34, 44],
  [176, 76, 36, 44], [-64, 116, 40, 26], [70, 118, 40, 28], [-120, 150, 44, 30], [122, 152, 44, 28], [-44, 206, 50, 20], [56, 204, 48, 22], [0, 40, 18, 50],
] as const;
const specks = [[-170, -70, 4], [-100, -130, 3.5], [88, -150, 4], [164, -60, 4], [-182, 30, 3.5], [-150, 120, 4], [-84, 168, 4], [30, 204, 3.5],
  [104, 176, 4], [180, 36, 3.5], [150, 124, 4], [-6, -120, 3.5]] as const;
const fresh =
  shape(face, rested) + both(patch(-124, 104, 60, 40, '#ff8d80', 0.3)) + many(uneven, ([x, y, rx, ry]) => patch(x, y, rx, ry, '#f08a70', 0.25)) +
  many(specks, ([x, y, r]) => oval(x, y, r, r, '#d98660', 'opacity=".32"'));
const even = shape(face, lit('#fff0e2', '#ffdabd', '#f8bb96')) +
  both(patch(-124, 104, 60, 40, '#ff9a8e', 0.26) + light(-120, 74, 54, 17, 0.85) + light(-176, -40, 14, 46, 0.4)) + light(0, -132, 92, 36, 0.85) + light(0, 206, 32, 10, 0.7);

const bag = shape('M-152 62C-138 98 -66 100 -46 66C-66 80 -128 82 -152 62Z', '#7d6ab0', `opacity=".5" ${blur(3)}`) + stroke('M-138 80C-118 94 -82 94 -64 82', 4, '#8a5f86', 'opacity=".45"');

const drop = (x: number, y: number, r: number): string => oval(x, y, r, r * 1.1, '#ffffff', 'opacity=".4"') + oval(x - r * 0.3, y - r * 0.35, r * 0.35, r * 0.35, '#fff');
const drops = [[-170, 40, 6], [-150, 130, 5], [-84, 150, 6], [-40, 116, 4], [60, 128, 5], [104, 152, 7], [164, 60, 5], [152, 128, 6], [-120, -96, 5],
  [-30, -160, 6], [48, -108, 4], [100, -140, 6], [140, -70, 5], [-160, -60, 5], [-26, 204, 5], [30, 196, 4]] as const;
const wet = shape(face, '#eafaff', 'opacity=".18"') + both(light(-116, 78, 66, 24, 1) + light(-166, -30, 18, 56, 0.7)) + light(0, -134, 110, 42, 1) +
  light(0, 52, 13, 40, 1) + light(0, 204, 42, 14, 1) + many(drops, ([x, y, r]) => drop(x, y, r));

const nose = `${oval(0, 74, 22, 34, glow('#fff6ea 0.9', '#fff6ea 0.4', '#fff6ea 0'))}${stroke('M-14 100C-9 110 9 110 14 100', 7, line, 'opacity=".7"')}`;

export const skin: Pictures = {
  bust: cut('bust', bust),
  head: cut('head', `${both(ear)}<g ${volume}>${shape(face, tired)}</g>`),
  redness: cut('skin', inside(face, redness), 1),
  fresh: cut('skin', `<g ${volume}>${inside(face, fresh)}</g>`, 1.5),
  even: cut('skin', `<g ${volume}>${inside(face, even)}</g>`, 1.5),
  wet: cut('skin', inside(face, wet), 1),
  eyeBags: cut('eyeBags', both(bag), 1),
  nose: cut('nose', nose),
  blush: cut('cheeks', inside(face, both(patch(-138, 92, 64, 40, '#ff7a80', 0.56) + light(-152, 74, 22, 7, 0.55))), 1),
};

import type { Picture, Pictures } from '../../../../art/picture';
import { blob, cropped, down, glow, gloss, inside, lit, paint, relief, type Point } from '../../../../art/style';
import { many, oval, range, shape, stroke } from '../../../../art/shapes';
import { dirtFor } from '../../../../art/dirt';

/** Ear wax: thick, golden, and as good as honey to look at. */
const honeyFill = down('#ffe58c', '#fcc23e', '#ee9a1e');
const thick = relief({ depth: 6, light: '#fffbe0 0.95', dark: '#a8560c 0.5' });
export const honey = (d: string, shines: readonly (readonly [x: number, y: number, size: number])[]): string =>
  `<g ${thick}>${shape(d, honeyFill)}</g>${many(shines, ([x, y, size]) => gloss(x, y, size, size * 0.45, { opacity: 0.95 }))}`;

/** It has come out of the ear, over its rim and down to the lobe. */
const spilt = 'M-62 -40C-40 -72 24 -70 46 -30C66 4 58 54 40 74C30 84 32 104 28 122C26 138 8 138 6 122C6 108 2 104 -6 104C-14 106 -12 130 -14 152' +
  'C-16 172 -38 172 -40 152C-42 130 -38 112 -50 100C-72 78 -80 -8 -62 -40Z';
const drips = 'M78 -168C96 -176 120 -156 128 -132C134 -112 132 -84 124 -66C118 -54 106 -58 106 -72C106 -88 104 -100 96 -106C84 -116 66 -156 78 -168Z';

/** Nobody has looked behind this ear for a long time: even a spider has moved in, and out again. */
const threads = range(6).map((index): Point => [Math.cos(-2.75 + index * 0.5) * 150 + 20, Math.sin(-2.75 + index * 0.5) * 128 - 74]);
const web = `<g opacity=".95">${many(threads, ([x, y]) => stroke(`M16 -70L${x.toFixed(0)} ${y.toFixed(0)}`, 3, '#ffffff'))}` +
  `${many([0.36, 0.6, 0.84], (share) => stroke(threads.map(([x, y], index) => {
    const [px, py] = [16 + (x - 16) * share, -70 + (y + 70) * share];
    return index === 0 ? `M${px.toFixed(0)} ${py.toFixed(0)}` : `Q${(16 + ((threads[index - 1]![0] + x) / 2 - 16) * share * 0.84).toFixed(0)} ${(-70 + ((threads[index - 1]![1] + y) / 2 +
      70) * share * 0.84).toFixed(0)} ${px.toFixed(0)} ${py.toFixed(0)}`;
  }).join(''), 2.6, '#ffffff'))}</g>`;
/** It lies in the hollow, and leaves the rim and the lobe free: one sees at once that this is an ear. */
const hollow = blob([[-58, -60], [-56, -122], [-14, -164], [44, -176], [92, -152], [116, -104], [112, -46], [86, 22], [52, 74], [14, 108], [-38, 112], [-66, 70], [-74, 10]]);
const clumps = [
  [-44, -118, 17], [-24, -142, 14], [74, -140, 17], [98, -110, 15], [96, -44, 14], [80, 14, 15], [42, 78, 16], [-6, 106, 15], [-48, 96, 15], [-62, 40, 13], [-62, -24, 14],
] as const;
const veil = shape(hollow, down('#e3dade', '#c6bac4', '#d4c8cc'), 'opacity=".62"') +
  inside(hollow, `<g transform="translate(-180 -230)">${dirtFor([360, 460], { kind: 'dust', colour: '#cfc4ca', covers: 0.4, seed: 12 })}</g>`) +
  `<g ${relief({ depth: 3, light: '#ffffff 0.7', dark: '#6a5a6e 0.35' })}>` +
    `${many(clumps, ([x, y, r]) => oval(x, y, r, r * 0.8, '#d3c8d0') + oval(x + r * 0.8, y + 4, r * 0.7, r * 0.6, '#c9bcc6'))}</g>`;

/** Dust bunnies: they have made themselves at home, and are startled when somebody takes them out. */
const puffs = range(9).map((index): Point => [Math.cos(index * 0.698) * 21, Math.sin(index * 0.698) * 19 + 4]);
const fur = lit('#efe8f6', '#c3b5da', '#9a88ba');
const longEar = (side: number): string => `<g transform="translate(${side * 11} -16) rotate(${side * 16})">${oval(0, -9, 7.5, 14, fur)}${oval(0, -8, 3.5, 9, '#f5c3d2')}</g>`;
const bunny = (face: string): Picture =>
  cropped([-40, -44, 80, 84], `<g ${relief({ depth: 3, light: '#ffffff 0.7', dark: '#4a3a6a 0.4' })}>${longEar(-1)}${longEar(1)}${many(puffs, ([x, y]) => oval(x, y, 11, 11, fur))}` +
    `${oval(0, 4, 23, 21, fur)}</g>${face}`, 1.6);
const cosy = many([-10, 10], (x) => oval(x, 1, 6, 7, '#3a2a40') + oval(x - 2, -2, 2.4, 2.6, '#fff')) + oval(0, 9, 3, 2.2, '#e88aa0') +
  stroke('M-5 13Q-2 16 0 13Q2 16 5 13', 2.4, '#3a2a40');
const startled = many([-10, 10], (x) => oval(x, -1, 8.5, 10, '#fff') + oval(x, -1, 3.4, 4, '#3a2a40')) + oval(0, 15, 4, 5, '#3a2a40');

/** A lump of wax, hard as toffee, that would rather sleep on. */
const lump = (d: string, lean: number): Picture =>
  cropped([-46, -44, 92, 88], `<g ${relief({ depth: 6, light: '#fff3c0 0.9', dark: '#7a3606 0.55' })}>${shape(d, lit('#ffcf5a', '#ee9420', '#b95c10'))}</g>` +
    `${gloss(-16, -22, 10, 5, { opacity: 0.95 })}` +
    `<g transform="rotate(${lean})">${stroke('M-20 0Q-13 7 -6 0M8 0Q15 7 22 0', 4, '#6a2f08')}${stroke('M-4 15Q1 12 7 15', 3.5, '#6a2f08')}</g>`, 1.6);

export const dirtPictures: Pictures = {
  dusty: cropped([-180, -230, 360, 460], veil + inside(hollow, web), 1),
  waxy: cropped([-90, -180, 230, 360], honey(spilt, [[-34, -44, 13], [22, -40, 7], [-26, 140, 5], [14, 112, 4]]) + honey(drips, [[96, -152, 8]]), 1.3),
  fluff: bunny(cosy),
  fluffOut: bunny(startled),
  lump1: lump('M-36 -8C-34 -32 -8 -38 12 -34C34 -30 42 -10 36 10C30 30 6 38 -14 34C-32 30 -38 12 -36 -8Z', -6),
  lump2: lump('M-30 -24C-14 -40 16 -36 30 -20C44 0 34 26 14 32C-8 40 -34 30 -38 10C-40 -4 -38 -16 -30 -24Z', 8),
  lump3: lump('M-38 0C-40 -22 -20 -36 2 -36C26 -36 40 -18 38 4C36 28 14 36 -6 34C-26 34 -36 20 -38 0Z', 0),
  grit: paint(60, 60, `<g ${relief({ depth: 3, light: '#e8c49a 0.8', dark: '#3a1c08 0.5' })}>${shape(blob([[12, 26], [22, 10], [40, 12], [50, 28], [42, 46], [24, 50]]), '#9a6a44')}</g>` +
    oval(31, 30, 9, 9, glow('#3a1c10', '#5a3018 0.9', '#5a3018 0.5')), 1.3),
};

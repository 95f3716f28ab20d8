import type { Pictures } from '../../../../art/picture';
import { blob, cropped, lit, relief } from '../../../../art/style';
import { oval, shape, stroke } from '../../../../art/shapes';
import { hues, type Hue } from '../places';

/* A small round bird that looks to the left. Everything is drawn around its feet, y down. */
const feathers: Record<Hue, readonly [string, string, string]> = {
  yellow: ['#fff3a0', '#ffd23f', '#f0a020'],
  blue: ['#c9f0ff', '#66c2f0', '#2f86cc'],
  coral: ['#ffd0c0', '#ff8a78', '#e0506a'],
};
const volume = relief({ depth: 4, light: '#ffffff 0.65', dark: '#7a3a1e 0.35' });
const round = blob([[-34, -40], [-22, -64], [4, -70], [28, -54], [36, -32], [24, -10], [-4, -4], [-28, -14]]);

const body = ([light, middle, dark]: (typeof feathers)[Hue]): string =>
  stroke('M-7 -6V0M-7 0H-13M9 -6V0M9 0H3', 4, '#e08a2a') +
  `<g ${volume}>${shape(blob([[22, -40], [50, -56], [72, -54], [64, -42], [70, -34], [50, -28], [26, -22]]), dark)}${stroke('M0 -68C-4 -78 -12 -80 -16 -78M4 -68C6 -80 2 -86 -4 -88', 6, dark)}</g>` +
  `<g ${volume}>${shape(round, lit(light, middle, dark))}</g>${oval(-12, -22, 19, 15, '#fff8ea', 'opacity=".85"')}${oval(-27, -30, 7, 5, '#ff8d80', 'opacity=".5"')}`;
const wing = ([, middle, dark]: (typeof feathers)[Hue]): string =>
  `<g ${relief({ depth: 3, light: '#ffffff 0.6', dark: '#5d2a1e 0.4' })}>` +
    `${shape(blob([[-6, -42], [10, -46], [34, -38], [52, -24], [38, -20], [28, -14], [16, -16], [2, -22]]), lit(middle, dark))}</g>`;

export const birdPictures: Pictures = {
  ...Object.fromEntries(hues.flatMap((hue) => [
    [`${hue}Bird`, cropped([-46, -94, 124, 98], body(feathers[hue]), 1.6)],
    [`${hue}Wing`, cropped([-14, -52, 72, 44], wing(feathers[hue]), 1.6)],
  ])),
  beakUp: cropped([-56, -48, 28, 18], shape('M-31 -46L-54 -36L-31 -33Z', '#f7a531'), 1.6),
  beakLow: cropped([-52, -38, 24, 14], shape('M-31 -35L-48 -34L-31 -27Z', '#d97f1c'), 1.6),
  birdEye: cropped([-28, -56, 18, 20], oval(-19, -46, 6, 7, '#2b1a20') + oval(-21, -49, 2.4, 2.6, '#fff'), 1.6),
  birdEyeShut: cropped([-28, -56, 18, 20], stroke('M-25 -46Q-19 -40 -13 -46', 3.2, '#2b1a20'), 1.6),
};

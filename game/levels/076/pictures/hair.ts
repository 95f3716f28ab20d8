import type { Pictures } from '../../../../art/picture';
import { across, blur, down, gradient, lit, relief, star, tube, type Point } from '../../../../art/style';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { cut } from './part';

const brown = lit('#a8694a', '#7c4632', '#552b24');
const strand = '#d29a74';
const volume = relief({ depth: 7, light: '#fff6e8 0.5', dark: '#3a1410 0.35' });

const tied = 'M0 -244C-140 -244 -226 -156 -224 -8C-222 14 -218 26 -210 36C-208 -66 -148 -164 0 -168C148 -164 208 -66 210 36C218 26 222 14 224 -8C226 -156 140 -244 0 -244Z';
const hair = `<g ${volume}>${shape(tied, brown)}</g>${both(stroke('M-222 -6C-206 -90 -150 -164 -40 -182', 5, strand, 'opacity=".35"'))}`;

const band = 'M-242 2C-244 -150 -140 -254 0 -254C140 -254 244 -150 242 2C240 14 222 14 219 2C206 -120 122 -196 0 -196C-122 -196 -206 -120 -219 2C-222 14 -240 14 -242 2Z';
const loops = many(range(27), (index) => {
  const angle = Math.PI * (0.04 + (index / 26) * 0.92);
  const [x, y] = [Math.cos(angle), Math.sin(angle)];
  return oval(Math.round(-x * 226), Math.round(-y * 232 + 8), 9, 7, '#ffffff', 'opacity=".5"') + oval(Math.round(-x * 214), Math.round(-y * 212 + 4), 8, 6, '#ff8fae', 'opacity=".28"');
});
const bow = `<g transform="translate(112 -206) rotate(26) scale(1.2)"><g ${relief({ depth: 4 })}>` +
  `${shape('M0 0C-14 -28 -46 -34 -54 -18C-60 -2 -54 24 -42 28C-28 28 -10 14 0 6C10 14 28 28 42 28C54 24 60 -2 54 -18C46 -34 14 -28 0 0Z',
    gradient(['#ffffff', '#ffe3ea']))}${oval(0, 3, 12, 14, '#f2675c')}</g></g>`;
const headband = `<g ${relief({ depth: 8, light: '#ffffff 0.7', dark: '#a02c54 0.35' })}>${shape(band, down('#ffc9d8', '#ff9fb8'))}</g>${loops}${bow}`;

/** Light on a strand: thin at both ends. */
const sheen = (...points: readonly Point[]): string => shape(tube(points, 1, 7, 9, 6, 1), '#e3ab80', 'opacity=".5"');

/** A wavy lock from the temple to the shoulder. */
const lock = (points: readonly Point[], widths: readonly [number, ...number[]], hues: readonly string[]): string =>
  `<g ${relief({ depth: 5, light: '#ffd9b8 0.45', dark: '#3a1410 0.35' })}>${shape(tube(points, ...widths), across(...hues))}</g>`;
const deep = ['#63352a', '#7a4634'];
const warm = ['#7c4632', '#a8694a', '#7c4632'];
const locks =
  lock([[-140, 80], [-186, 160], [-150, 250], [-184, 330], [-150, 400]], [90, 120, 116, 100, 50], deep) +
  lock([[-190, -130], [-226, -20], [-222, 100], [-266, 200], [-236, 296], [-266, 392]], [70, 110, 104, 106, 96, 34], warm) +
  sheen([-246, -20], [-250, 70], [-286, 160], [-288, 220], [-260, 290]) + sheen([-218, 110], [-246, 190], [-238, 260], [-214, 310], [-226, 370]) +
  lock([[-190, 60], [-216, 150], [-176, 236], [-212, 320], [-172, 400]], [34, 62, 72, 66, 20], warm) +
  sheen([-206, 120], [-206, 170], [-172, 220], [-182, 280], [-204, 330]);
const styledBack = `<g ${volume}>${shape('M0 -244C-170 -244 -250 -140 -244 30L-170 300H170L244 30C250 -140 170 -244 0 -244Z', '#63352a')}</g>${both(locks)}`;

const sweep = 'M64 -250C-100 -284 -252 -190 -256 -40C-256 0 -236 26 -206 44C-214 -14 -206 -62 -178 -98C-96 -112 0 -136 70 -204Z';
const short = 'M44 -249C166 -264 252 -170 256 -40C256 0 236 26 206 44C214 -24 204 -74 176 -112C130 -126 84 -160 58 -206Z';
const flower = `<g transform="translate(156 -158) rotate(14) scale(1.2)"><g ${relief({ depth: 3, dark: '#c2507a 0.35' })}>` +
  `${many(range(5), (index) => `<g transform="rotate(${index * 72})">${oval(0, -17, 12, 15, gradient(['#ffffff', '#ffd0de']))}</g>`)}</g>${oval(0, 0, 9, 9, lit('#fff3b0', '#f9c84a'))}</g>`;
const styledFront =
  `<g ${volume}>${shape(short, brown)}${shape(sweep, brown)}</g>` +
  sheen([52, -226], [-40, -190], [-130, -166], [-196, -110], [-226, -20]) + sheen([20, -242], [-80, -232], [-170, -186], [-226, -110], [-242, -30]) +
  sheen([60, -210], [10, -172], [-60, -146], [-120, -128], [-176, -112]) +
  sheen([72, -216], [110, -170], [170, -136], [212, -80], [226, -10]) + sheen([84, -236], [150, -222], [206, -170], [236, -100], [242, -30]) +
  `<g opacity=".5" ${blur(7)}>${stroke('M-206 -128C-156 -190 -84 -216 0 -226', 15, '#edbb90')}` +
  `${stroke('M116 -216C168 -188 204 -140 218 -90', 13, '#edbb90')}</g>${flower}${shape(star(206, -120, 10, { tips: 4, waist: 0.3 }), '#fff')}`;

export const hairPictures: Pictures = {
  hair: cut('hair', hair),
  headband: cut('headband', headband),
  styledBack: cut('styledBack', styledBack, 1.5),
  styledFront: cut('styledFront', styledFront),
};

import type { Picture, Pictures } from '../../../../art/picture';
import { blob, blur, down, glow, inside, line, lit, paint, relief, softShadow, type Point } from '../../../../art/style';
import { many, oval, range, shape, stroke } from '../../../../art/shapes';

/** A thick white layer with the furrows of a swab; it reaches into its corners, because those count as well. */
export function creamOf(w: number, h: number): Picture {
  const corners: Point[] = [[0.1, 0.11], [0.28, 0.03], [0.5, 0.05], [0.74, 0.02], [0.91, 0.1], [0.985, 0.34], [0.97, 0.62], [0.92, 0.89],
    [0.74, 0.97], [0.48, 0.95], [0.24, 0.98], [0.08, 0.88], [0.015, 0.64], [0.03, 0.36]];
  const edge = blob(corners.map(([x, y]) => [x * w, y * h]));
  const furrows = many(range(Math.ceil(h / 17)), (row) => {
    const points = range(Math.ceil(w / 36) + 2).map((index): Point => [index * 36 - 18, row * 17 + 8 + Math.sin(index * 1.9 + row * 2.4) * 7]);
    return stroke(line(points), 6, '#f3bdb8', `opacity=".4" ${blur(1.6)}`) + stroke(line(points.map(([x, y]) => [x, y - 6])), 4, '#ffffff');
  });
  return paint(w, h, `<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#d98a86 0.45' })}>${shape(edge, '#fff6f3')}</g>${inside(edge, furrows)}`, 1.5);
}
// One big blackhead: a pore, the ring that the needle opens, and the plug that looks out of it.

const pore = paint(64, 64, oval(32, 36, 31, 27, glow('#f08a66 0.75', '#f08a66 0.5', '#f08a66 0')) +
  `<g ${relief({ depth: 4, light: '#fff0de 0.9', dark: '#c2603a 0.4' })}>${oval(32, 34, 25, 20, '#f9bb95')}</g>` + oval(32, 33, 18, 12, down('#a65a42', '#d08a68')));
/** Before the plug. */
const rim = paint(64, 64, `<g ${relief({ depth: 3, light: '#fff0de 0.8', dark: '#c2603a 0.3' })}>` +
  `${shape('M7 34C7 62 57 62 57 34C54 36 51 37 50 33C48 48 16 48 14 33C13 37 10 36 7 34Z', '#f9bb95')}</g>`);
/** The needle was here: a surprise. */
const opened = paint(84, 84, oval(42, 46, 40, 36, glow('#ffffff 1', '#ffffff 0.85', '#ffffff 0')) + stroke('M20 15L14 6M42 10V0M64 15L70 6', 6, '#ffffff'));

const plugBody = 'M-17 -20C-17 -34 17 -34 17 -20V18C17 32 8 38 0 40C-8 38 -17 32 -17 18Z';
const cap = 'M-19 -18C-23 -40 23 -40 19 -18C10 -13 -10 -13 -19 -18Z';
const plug = (face: string): string =>
  `<g transform="translate(24 42)"><g ${relief({ depth: 3, light: '#ffffff 0.8', dark: '#b4763c 0.4' })}>` +
  `${shape(plugBody, lit('#fffdf2', '#ffefc9', '#f0cb92'))}${shape(cap, lit('#a3705a', '#6d4030', '#4d2a20'))}</g>${face}</g>`;
const asleep = stroke('M-11 -8Q-7.5 -4 -4 -8M4 -8Q7.5 -4 11 -8', 3, '#4a2418');
const happy = stroke('M-11 -6Q-7.5 -12 -4 -6M4 -6Q7.5 -12 11 -6', 3.2, '#4a2418') + shape('M-7 1H7Q6 11 0 11Q-6 11 -7 1Z', '#b8443f') +
  oval(-13, 2, 3.5, 2.4, '#ff9d8a') + oval(13, 2, 3.5, 2.4, '#ff9d8a');

// The pimple.

const bump = 'M55 10C84 10 100 32 100 58C100 86 82 100 55 100C28 100 10 86 10 58C10 32 26 10 55 10Z';
const grumpy = stroke('M30 46L46 54M80 46L64 54', 6, '#7c1f2c') + oval(41, 62, 5, 6, '#4a1018') + oval(69, 62, 5, 6, '#4a1018') + stroke('M44 82Q55 74 66 82', 5, '#7c1f2c');
const pimple = paint(110, 110, `<g ${softShadow({ y: 4, soft: 4 })}><g ${relief({ depth: 6, light: '#ffffff 0.7', dark: '#8c1f30 0.35' })}>` +
  `${shape(bump, lit('#ffb3a4', '#f9776e', '#e04f56'))}</g></g>${grumpy}`);
const pus = paint(64, 40, `<g ${relief({ depth: 3, light: '#ffffff 0.8', dark: '#b4763c 0.4' })}>` +
  `${shape('M6 32C4 14 18 4 32 4C46 4 60 14 58 32C44 40 20 40 6 32Z', lit('#ffffff', '#fff3d0', '#f3d498'))}</g>${oval(24, 15, 8, 4, '#ffffff')}`);
const healed = paint(110, 110, oval(55, 58, 40, 36, glow('#ff8f80 0.75', '#ff9d8a 0.5', '#ff9d8a 0')) + stroke('M36 56Q41 50 46 56M64 56Q69 50 74 56M46 66Q55 76 64 66', 4.5, '#b8443f'));
const swelling = paint(150, 150, `<g ${blur(3)}>${oval(75, 75, 64, 62, glow('#f25f58 0.95', '#f4736a 0.8', '#f98d80 0.55'))}</g>`, 1);
const dab = creamOf(130, 130);

export const blackheadPictures: Pictures = { pore, rim, opened, 油脂1: paint(48, 86, plug(asleep)), 油脂2: paint(48, 86, plug(happy)) };

export const pimplePictures: Pictures = { 痘痘: pimple, pus, 'texture/挤完的痘': healed, swelling, dab };

import type { Picture, Pictures } from '../../../../art/picture';
import { colour, gradient, inside, paint, relief, rounded, type Point } from '../../../../art/style';
import { art } from '../../../../art/props';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const cloth = relief({ depth: 5, light: '#ffffff 0.5', dark: '#4a1a2e 0.3' });

/** The same left and right of x = 0: its right half from the collar to the hem. */
const garment = (...half: Point[]): string => rounded([...half, ...[...half].reverse().map(([x, y]): Point => [-x, y])], 0.16);

/** A garment as it hangs, drawn around x = 0 from its collar down. All have one size, so that their collars lie in a line. */
const hang = (drawing: string): Picture => paint(112, 220, `<g transform="translate(56 0)">${drawing}</g>`);

/** Soft folds from the waist to the hem. */
const folds = (from: number, to: number, hue: string, ...across: number[]): string =>
  many(across, (x) => stroke(`M${x * 0.5} ${from}Q${x * 0.7} ${(from + to) / 2} ${x} ${to}`, 5, hue, 'opacity=".32"'));

const dressShape = garment([13, 18], [20, 3], [42, 12], [50, 46], [34, 54], [29, 92], [53, 208]);
const dress = hang(
  `<g ${cloth}>${shape(dressShape, gradient(['#ff9fb4', '#f2668a', '#d8437a'], { to: [0.5, 1] }))}</g>` +
    inside(dressShape, many(range(36), (index) => oval((index % 6) * 20 - 50 + (Math.floor(index / 6) % 2) * 10, 30 + Math.floor(index / 6) * 32, 4, 4, '#ffffff', 'opacity=".85"')) +
      folds(100, 206, '#b02a5c', -34, -8, 20, 42) + bar(-60, 86, 120, 13, 0, '#fff3d6') + bar(-60, 194, 120, 9, 0, '#fff3d6', 'opacity=".9"')) +
    shape('M0 92L-14 83V101ZM0 92L14 83V101Z', colour.gold) + oval(0, 92, 5, 5, colour.goldLight));

const coatShape = garment([11, 10], [17, 2], [42, 12], [53, 118], [40, 122], [37, 70], [41, 214]);
const coat = hang(
  `<g ${cloth}>${shape(coatShape, gradient(['#f7cf94', '#e3a45e', '#bd7a3c'], { to: [0.5, 1] }))}</g>${stroke('M0 76V210', 4, '#8a5226', 'opacity=".5"')}` +
    shape('M-12 6L-26 34L-12 44L0 76L12 44L26 34L12 6L0 40Z', '#c98846') +
    stroke('M-12 6L-26 34L-12 44L0 76L12 44L26 34L12 6', 3, '#8a5226', 'opacity=".4"') + inside(coatShape, bar(-60, 112, 120, 12, 0, '#b3702f')) + bar(-9, 109, 18, 18, 5, colour.goldLight) +
    many([[9, 92], [9, 146], [9, 176]], ([x, y]) => oval(x!, y!, 4.5, 4.5, '#7a4a2a')) + many([-1, 1], (side) => stroke(`M${side * 18} 150H${side * 32}`, 5, '#8a5226', 'opacity=".55"')));

const shirtShape = garment([14, 16], [22, 3], [42, 12], [54, 60], [40, 68], [36, 50], [37, 136]);
const shirt = hang(
  `<g ${cloth}>${shape(shirtShape, '#fffaf0')}</g>${inside(shirtShape, many(range(7), (index) => bar(-60, 26 + index * 17, 120, 8, 0, '#3fa9b0')))}` +
    `<g ${cloth} opacity=".35">${shape(shirtShape, gradient(['#ffffff 0', '#1f6f7a'], { to: [0.4, 1] }))}</g>${stroke('M-16 10Q0 30 16 10', 6, '#2b8f98')}`);

const overallsShape = garment([10, 46], [16, 46], [18, 4], [27, 4], [30, 74], [35, 96], [41, 196], [8, 200], [3, 126]);
const overalls = hang(
  `<g ${cloth}>${shape(overallsShape, gradient(['#8fc0f7', '#5590e0', '#3766b8'], { to: [0.5, 1] }))}</g>${bar(-15, 58, 30, 24, 6, '#3f78cc')}` +
  `${stroke('M-15 66H15', 2.5, '#cfe3ff', 'stroke-dasharray="4 5"')}` +
    `${inside(overallsShape, bar(-60, 92, 120, 8, 0, '#3766b8') + bar(-60, 186, 120, 20, 0, '#bcd8fb'))}` +
    `${many([-1, 1], (side) => oval(side * 20, 50, 5, 5, colour.goldLight) + stroke(`M${side * 31} 108Q${side * 18} 116 ${side * 16} 104`, 3, '#cfe3ff', 'stroke-dasharray="4 5"'))}`);

/** Waits on the rail; a garment hides all but its hook. */
export const hanger = art('hanger', 0.46);

export const clothes: Pictures = { dress, coat, shirt, overalls };

import { place, type Picture, type Pictures } from '../../../../art/picture';
import { fadeOut, gradient, paint, relief } from '../../../../art/style';
import { mud } from '../../../../art/textures';
import { many, range, shape, stroke } from '../../../../art/shapes';
import { isOnPaw, size } from '../outline';
import { onPaw } from './paw';

const [width, pawHeight] = size;

const lockShapes = [
  'M-30 -34C-36 10 -30 44 -14 70C-12 52 -8 44 -2 36C2 56 10 66 20 72C30 40 36 6 30 -34Q0 -52 -30 -34Z',
  'M-30 -34C-34 6 -34 36 -24 60C-16 52 -12 46 -8 38C-6 58 0 70 8 78C14 60 20 50 24 44C34 20 34 -6 30 -34Q0 -52 -30 -34Z',
];
const strands = stroke('M-12 -6C-14 16 -12 30 -8 44M8 -8C10 14 12 30 12 48', 3, '#e2ab70', 'opacity=".5"');
const shaded = gradient(['#dfa263', '#f3cd98', '#ffeac8', '#fff6e4'], { at: [0.2, 0.42, 0.7, 1] });
const sunny = gradient(['#fff2da', '#ffe6c0', '#ffeac8', '#fff6e4']);

/** How far it hangs over the paw's picture on both sides. */
const OVERHANG = 40;

/** The first locks follow the round of their toe. */
const roundTop = (x: number): number => Math.min(...[101, 216, 356, 471].map((toe) => Math.abs(x - toe))) ** 2 / 130;

/** Hair that nobody has cut for a year: locks in rows, each over the one below. */
function mop(): Picture {
  const [across, down] = [42, 46];
  const lock = (row: number) => (column: number): string => {
    const x = 286 + (column - 6 + (row % 2) * 0.5) * across;
    const y = 40 + row * down;
    if (!isOnPaw(x, y)) return '';
    const isOnTop = [-across / 2, across / 2].some((aside) => !isOnPaw(x + aside, y - down));
    const sinks = isOnTop ? roundTop(x) : 0;
    const turn = (286 - x) * 0.11 + (((row * 7 + column * 5) % 9) - 4) * 2.6;
    return `<g transform="translate(${x} ${y + sinks}) rotate(${turn.toFixed(1)}) scale(${1 + ((row + column) % 3) * 0.08})">` +
      `${shape(lockShapes[(row + column) % 2]!, isOnTop ? sunny : shaded)}${strands}</g>`;
  };
  const rows = many(range(10).reverse(), (row) => many(range(13), lock(row)));
  return paint(width + 2 * OVERHANG, pawHeight, `<g transform="translate(${OVERHANG} 0)"><g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#a8622c 0.35' })}>${rows}</g></g>`, 1.5);
}

/** What lies on the paw ends softly above the leg. */
const coat = (markup: string): Picture => paint(width, pawHeight, fadeOut(onPaw(markup), [0, 500], [0, 560]), 1);

const dirt = coat(`<g opacity=".7">${place(mud(width, pawHeight, { cover: 0.4, seed: 8, colours: ['#b08a66', '#7d5a40'] }), 0, 0)}</g>`);

/** A claw that has grown for far too long. */
const claw = paint(64, 124,
  `<g ${relief({ depth: 3, light: '#ffffff 0.7', dark: '#a8483c 0.3' })}>${shape('M10 118C2 74 12 30 54 4C54 34 54 76 46 118Q28 126 10 118Z', gradient(['#ffffff', '#fff3ef', '#f3d0cf']))}</g>` +
  shape('M20 120C16 92 20 70 34 52C38 74 40 98 37 120Z', '#f7989f', 'opacity=".6"') + stroke('M16 92C15 64 24 40 44 18', 4, '#ffffff', 'opacity=".95"'));

/** Smeared on by the dollop: each smear lies a little over the one before. */
const thick = relief({ depth: 5, light: '#ffffff 1', dark: '#a38fa8 0.4' });
const smears = many(range(48), (index) => {
  const [column, row] = [index % 6, Math.floor(index / 6)];
  const turn = ((row * 5 + column * 3) % 7) * 16 - 48;
  return `<g ${thick}>${stroke('M-64 14C-34 -22 30 -26 66 6', 62, '#fffafc', `transform="translate(${column * 112 + (row % 2) * 50} ${row * 84 + 24}) rotate(${turn})"`)}</g>`;
});
const cream = coat(`<rect width="${width}" height="${pawHeight}" fill="#fffafc"/>${smears}`);

export const coatPictures: Pictures = { hair: mop(), dirt, claw, cream };

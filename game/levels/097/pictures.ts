import { emoji, place, type Pictures } from '../../../art/picture';
import { bar, many, oval, range } from '../../../art/shapes';
import { down, glow, paint, relief, softShadow } from '../../../art/style';
import { COLUMNS } from './chain';
import { words } from './word-texts';
import { cells } from './words';

const [width, height] = [1700, 750];
const SIZE = 70;

/** A quiet wall of paper, with a few leaves of it blown about. */
const reading = paint(
  width, height,
  `<rect width="${width}" height="${height}" fill="${down('#f6efe0', '#efe2cc')}"/>` +
    many(range(26), (index) => `<rect x="${index * 68}" width="2" height="${height}" fill="#d9c3a3" opacity=".3"/>`) +
    oval(850, 360, 800, 420, glow('#ffffff 0.7', '#ffffff 0.2', '#ffffff 0')) +
    many([[120, 90, -14], [1560, 120, 12], [60, 640, 10], [1620, 640, -12]] as const, ([x, y, turn]) =>
      `<g transform="translate(${x} ${y}) rotate(${turn})" opacity=".5">${bar(-60, -76, 120, 152, 10, '#ffffff')}` +
        `${many(range(5), (line) => bar(-40, -48 + line * 24, line % 2 ? 56 : 80, 7, 3, '#e6d3b8'))}</g>`),
  1,
);

const [w, h] = [COLUMNS * SIZE + 56, (cells.length / COLUMNS) * SIZE + 56];
const board = paint(w, h, `<g ${softShadow({ y: 8, soft: 8, opacity: 0.3 })}><g ${relief({ depth: 6, light: '#ffffff 0.8', dark: '#7a4a20 0.4' })}>` +
  `${bar(8, 4, w - 16, h - 18, 36, down('#e3b07a', '#cb8f58'))}</g></g>` +
  bar(22, 18, w - 44, h - 46, 24, '#a97446'), 1.2);

const tile = (fill: string): string => bar(3, 3, SIZE - 6, SIZE - 6, 15, fill, relief({ depth: 3, light: '#ffffff 0.9', dark: '#8a5a30 0.35' }));

export default {
  reading,
  board,
  cell: paint(SIZE, SIZE, tile('#fffaf0'), 1.5),
  /** White: it takes the colour of its word. */
  mark: paint(SIZE, SIZE, tile('#ffffff'), 1.5),
  ...Object.fromEntries(words.map(({ icon }, number) => [`thing${number}`, paint(112, 112, `<g ${softShadow({ y: 3, soft: 2, opacity: 0.25 })}>${place(emoji(icon, 104), 4, 2)}</g>`, 1.4)])),
} satisfies Pictures;

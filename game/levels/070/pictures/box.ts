import type { Pictures } from '../../../../art/picture';
import { bar, many, oval, range } from '../../../../art/shapes';
import { down, glow, paint, relief, softShadow } from '../../../../art/style';
import { BOX, CELL } from '../snacks';

const [width, height] = [1700, 750];

const band = 75;
/** A checked cloth in the sun. */
const picnic = paint(
  width, height,
  `<rect width="${width}" height="${height}" fill="#fdf3e2"/>` +
    many(range(12), (index) => `<rect x="${index * band * 2}" width="${band}" height="${height}" fill="#f6cfc0" opacity=".42"/>`) +
    many(range(5), (index) => `<rect y="${index * band * 2}" width="${width}" height="${band}" fill="#f6cfc0" opacity=".42"/>`) +
    oval(700, 200, 900, 520, glow('#ffffff 0.5', '#ffffff 0.2', '#ffffff 0')),
  1,
);

const RIM = 34;
const [w, h] = [BOX.columns * CELL + 2 * RIM, BOX.rows * CELL + 2 * RIM];
const clip = (x: number): string => bar(x, h / 2 - 28, 20, 72, 10, down('#ffd88a', '#efb04e'), relief({ depth: 3, light: '#ffffff 0.7', dark: '#9a5a1a 0.4' }));
/** Lacquered outside, pale inside. */
const lunchBox = paint(
  w + 44, h + 30,
  `<g transform="translate(22 8)"><g ${softShadow({ y: 10, soft: 9, opacity: 0.36 })}>${clip(-14)}${clip(w - 6)}` +
    `<g ${relief({ depth: 7, light: '#ffd9cf 0.9', dark: '#7a2420 0.45' })}>${bar(0, 0, w, h, 44, down('#f5837a', '#dd5a56'))}</g></g>` +
    `${bar(RIM - 12, RIM - 12, w - 2 * RIM + 24, h - 2 * RIM + 24, 26, down('#6d2b2a', '#8c3d38'))}${bar(RIM - 5, RIM - 5, w - 2 * RIM + 10, h - 2 * RIM + 10, 20, '#b9786a')}</g>`,
  1.5,
);

/** White: it takes the colour that tells how it is. */
const cell = paint(CELL, CELL, bar(2, 2, CELL - 4, CELL - 4, 14, '#ffffff', relief({ depth: 3, light: '#9a7a6a 0.35', dark: '#ffffff 0.5' })), 1.5);

export const boxPictures: Pictures = { picnic, lunchBox, cell };

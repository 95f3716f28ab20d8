import { emoji, place, type Pictures } from '../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../art/shapes';
import { down, glow, paint, relief, softShadow } from '../../../art/style';
import { countPictures } from '../../gameform/challenge/pictures/covers';
import { dark, dramaPictures, SCREEN } from './pictures/drama';

const [width, height] = [1700, 750];
/** In the evening, with the lamp on: the television is what one looks at. */
const livingRoom = paint(
  width, height,
  `<rect width="${width}" height="${height}" fill="${down('#f6d9c6', '#efc8b2')}"/>` + many(range(18), (index) => `<rect x="${index * 100}" width="50" height="` +
    `${height}" fill="#f9e4d3" opacity=".5"/>`) +
    oval(850, 280, 620, 380, glow('#fff6e4 0.9', '#fff1da 0.35', '#fff1da 0')) +
    `<g opacity=".65">${stroke('M1500 0V70', 6, '#c99a7c')}${shape('M1440 130C1440 84 1470 70 1500 70S1560 84 1560 130Z', '#f2a58c')}` +
      `${oval(1500, 140, 150, 110, glow('#fff0b8 0.8', '#fff0b8 0'))}</g>` +
    `<rect y="520" width="${width}" height="230" fill="${down('#d99a74', '#c4835e')}"/><rect y="512" width="${width}" height="14" fill="#fff3e4" opacity=".7"/>`,
  1,
);

const [w, h] = [SCREEN.width + 132, SCREEN.height + 46];
const tv = paint(w, h + 30,
  `<g ${softShadow({ y: 8, soft: 8, opacity: 0.35 })}><g ${relief({ depth: 6, light: '#ffffff 0.5', dark: '#3a1a3a 0.5' })}>${bar(8, 4, w - 16, h - 12, 40, down('#a06a86', '#7c4c6a'))}</g></g>` +
    bar(54, 12, SCREEN.width + 24, SCREEN.height + 18, 28, '#2e2438'), 1.4);

const button = (hue: string, dot: string) => paint(56, 56, `<g ${softShadow({ y: 3, soft: 2, opacity: 0.4 })}><g ${relief({ depth: 3 })}>${oval(28, 27, 23, 23, hue)}</g></g>` +
  `${stroke('M28 15V27M20 20A11 11 0 1 0 36 20', 4, dot)}`);

const tile = paint(100, 106, `<g ${softShadow({ y: 4, soft: 3, opacity: 0.32 })}><g ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#9a6a44 0.4' })}>` +
  `${bar(5, 3, 90, 94, 22, down('#fffdf6', '#f9ead2'))}</g></g>`);
const slot = (fill: string, more = '') => paint(62, 66, bar(3, 3, 56, 60, 13, fill, more), 1.4);

const corn = emoji('popcorn', 150);
export default {
  livingRoom, tv, dark, ...countPictures, ...dramaPictures, tile,
  power: button('#f2675c', '#fff3e8'),
  powerOn: button('#4fb4d8', '#ffffff'),
  slot: slot('#fff8ec', 'opacity=".75" stroke="#d9a27c" stroke-width="3" stroke-dasharray="7 6"'),
  due: slot('#ffffff', 'stroke="#ee7a5c" stroke-width="5"'),
  filled: slot(down('#f9a06a', '#ee7a5c'), relief({ depth: 3, light: '#ffffff 0.6', dark: '#8a3a1e 0.35' })),
  popcorn: paint(170, 170, `<g ${softShadow({ y: 3, soft: 3, opacity: 0.3 })}>${place(corn, 10, 8)}</g>`),
} satisfies Pictures;

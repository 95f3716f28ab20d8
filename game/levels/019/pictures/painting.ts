import { catPiece, type Box } from '../../../../art/cat';
import { emoji, resize, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blob, down, glow, lit, paint, quiet, relief, softShadow } from '../../../../art/style';
import { tableTop } from '../../../gameform/storage/furniture';
import { LIKENESS } from '../likeness';

const cut = (box: Box, names: string[]): Picture => resize(catPiece(box, names), LIKENESS);

/** As it looks before it comes alive: thin watercolour. */
const pale = ({ width, height, markup }: Picture): Picture => paint(width, height, `<g ${quiet({ saturation: 0.5, lift: 0.3 })}>${markup}</g>`);

const wool = relief({ depth: 5, light: '#ffffff 0.6', dark: '#8a2a4e 0.35' });
const ball = paint(100, 100,
  `<g ${wool}>${oval(50, 50, 45, 45, lit('#ffb3a8', '#f2776c', '#d94f56'))}</g>` +
    stroke('M12 34Q44 16 82 28M8 48Q46 28 91 44M10 62Q50 44 92 58M20 78Q40 40 62 9M36 91Q52 50 76 16M54 93Q66 60 88 36', 4, '#fff0ea', 'opacity=".45"') +
    stroke('M16 72Q52 60 84 74M26 84Q52 74 74 86', 4, '#a83242', 'opacity=".35"'));

const cushion = paint(316, 66,
  `<g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#3a5a8a 0.35' })}>` +
    `${shape(blob([[8, 30], [60, 12], [158, 6], [256, 12], [308, 30], [300, 52], [158, 60], [16, 52]]), lit('#cfe6fb', '#8fc0ee', '#5f94d0'))}</g>` +
    many(range(9), (index) => oval(40 + index * 29, 36 + (index % 2) * 8, 4, 4, '#ffffff', 'opacity=".8"')));

const alive: Pictures = { ball, cushion, plant: emoji('potted-plant', 116), butterfly: emoji('butterfly', 84) };

/** What the picture is put together from. */
export const pieces: Pictures = {
  tailPiece: cut([26, -166, 180, 2], ['tail1', 'tail2', 'tail3']),
  bodyPiece: cut([-100, -156, 100, 6], ['body', 'pawLeft', 'pawRight', 'chest', 'collar', 'bell']),
  headPiece: cut([-122, -328, 122, -114], ['head', 'earLeft', 'earRight', 'cheeks', 'muzzle']),
  ...Object.fromEntries(Object.entries(alive).map(([name, picture]) => [`${name}Piece`, picture])),
};
for (const [name, piece] of Object.entries(pieces)) pieces[name] = pale(piece);

const ink = '#2c2230';
const inked = (d: string, width: number): string => stroke(d, width, ink) + stroke(d, width * 0.3, '#8a7a92', 'opacity=".35"');
/** What only a brush can give it. */
const marks: Pictures = {
  eyeMark: paint(44, 50, shape('M22 3C36 3 41 14 40 26C39 40 32 47 22 47C11 47 4 39 4 26C4 13 9 3 22 3Z', ink) + oval(15, 16, 6.5, 7, '#fffaf0') + oval(29, 34, 3, 3, '#fffaf0', 'opacity=".8"')),
  mouthMark: paint(56, 34, inked('M28 3V11M6 10C8 27 25 27 28 11C31 27 48 27 50 10', 5)),
  whiskersMark: paint(64, 46, inked('M58 12Q34 3 6 7M60 23Q34 21 5 25M58 34Q36 37 10 43', 4)),
};

const wood = relief({ depth: 5, light: '#fff0d6 0.8', dark: '#7a3b1e 0.35' });
const canvas = paint(640, 404,
  `<g ${softShadow({ y: 8, soft: 9, opacity: 0.3 })}><g ${wood}>${bar(8, 8, 624, 384, 22, down('#f3c48f', '#d99a62'))}</g></g><g ${relief({ depth: 4, light: '#7a3b1e 0.35', dark: '#ffffff 0.7' })}>` +
    `${bar(30, 30, 580, 340, 8, down('#fffdf6', '#fdf3df'))}</g>` +
    oval(170, 110, 120, 70, glow('#cfe9f5 0.8', '#cfe9f5 0.5', '#cfe9f5 0')) + oval(440, 130, 150, 90, glow('#fde0c4 0.9', '#fde0c4 0.5', '#fde0c4 0')) +
    oval(320, 320, 270, 44, glow('#d5e8bd 0.9', '#d5e8bd 0.6', '#d5e8bd 0')), 1.5);

/** Its tip is 24 units from the upper left corner. */
export const brush = paint(190, 190,
  `<g transform="translate(20 20) rotate(-45)"><g ${relief({ depth: 4 })}>${shape('M0 0C10 14 15 34 13 56H-13C-15 34 -10 14 0 0Z', down('#2c2230', '#5a4a5e', '#b9a08a'))}` +
    `${bar(-14, 54, 28, 22, 5, down('#ffe59a', '#d9982e'))}${shape('M-12 76H12L8 206Q8 216 0 216T-8 206Z', down('#f2776c', '#c23f4a'))}</g>${stroke('M4 86L2 190', 3, '#ffffff', 'opacity=".5"')}</g>`);

export const studio: Pictures = { canvas, ...alive, ...marks, desk: tableTop(['#f6d3a8', '#e9b98a'], '#8a4a2e') };

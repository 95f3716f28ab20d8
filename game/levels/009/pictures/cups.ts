import { emoji, type Picture, type Pictures } from '../../../../art/picture';
import { across, down, gradient, inside, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { turned } from '../../../gameform/storage/turned';

const volume = relief({ depth: 5, light: '#ffffff 0.7', dark: '#7a3a1e 0.3' });
const fine = relief({ depth: 2.5, light: '#ffffff 0.7', dark: '#7a3a1e 0.35' });

const cupShape = 'M14 62H106L96 122Q95 130 86 130H34Q25 130 24 122Z';
/** A striped paper cup with a mint scoop and a wafer. */
const cup = paint(120, 132,
  `<g ${fine} transform="rotate(16 84 30)">${bar(76, 2, 18, 62, 5, across('#e9a85c', '#ffdba0', '#e2a05a'))}` +
  `${stroke('M80 14H90M80 26H90M80 38H90', 2.5, '#b8743a')}</g><g ${volume}>${oval(54, 44, 38, 36, lit('#e2fff0', '#9fe8c8', '#5cc49c'))}</g>` +
  many([[36, 30], [56, 22], [70, 42], [44, 48], [28, 50]], ([x, y]) => oval(x!, y!, 4, 3, '#5a3426')) +
  `<g ${volume}>${shape(cupShape, '#fffaf2')}${inside(cupShape, many(range(6), (index) => bar(8 + index * 20, 60, 9, 74, 0, '#f2675c')))}${bar(8, 54, 104, 16, 8, down('#ffffff', '#ffe3d6'))}</g>`);

/** Two chocolate biscuits with vanilla in between. */
const sandwich = paint(150, 96,
  `<g ${volume}>${bar(10, 24, 130, 50, 12, down('#fffdf4', '#ffefc9'))}</g><g ${volume}>${bar(4, 4, 142, 32, 12, down('#9a5e38', '#6f3d22'))}` +
  `${bar(4, 62, 142, 30, 12, down('#8a5030', '#5d3019'))}</g>` +
  many(range(9), (index) => oval(20 + index * 14, 15 + (index % 2) * 9, 2.6, 2.2, '#4a2412')) + many(range(9), (index) => oval(20 + index * 14, 73 + (index % 2) * 9, 2.6, 2.2, '#3f1e0e')));

const fishShape = 'M6 54C14 22 46 6 76 10C98 12 112 26 122 36C130 24 142 14 150 16C156 20 152 36 146 52C152 68 156 86 150 90C142 92 130 82 122 70C110 82 96 94 74 96C46 98 14 84 6 54Z';
/** A waffle in the shape of a fish, with ice cream in its mouth. */
const fish = paint(158, 106,
  `<g ${volume}>${shape(fishShape, lit('#ffe0a0', '#f2b260', '#cf8234'))}</g>` +
  `${stroke('M48 20C58 38 58 68 48 88M70 26Q84 40 70 54Q84 66 70 80M90 30Q102 42 90 54Q102 64 90 76M134 32L142 28M134 54H146M134 74L142 80', 4.5, '#b46c28', 'opacity=".75"')}` +
  oval(32, 42, 7, 7, '#fff7e4') + oval(32, 42, 4, 4.4, '#4a2412') + `<g ${fine}>${oval(10, 56, 10, 13, lit('#ffffff', '#fff0f4', '#ffd0dc'))}</g>`);

const tubShape = 'M10 46H150L142 120Q141 128 132 128H28Q19 128 18 120Z';
/** Two litres of strawberry for the whole family. */
const tub = paint(160, 132,
  `<g ${volume}>${shape(tubShape, gradient(['#ffd0de', '#fb9ab8', '#e8668e'], { to: [0.4, 1] }))}</g><g ${volume}>` +
  `${bar(2, 14, 156, 38, 14, down('#ffffff', '#e9e2f4'))}</g>${bar(54, 6, 52, 14, 7, '#ffffff')}` +
  `<g ${fine}>${oval(80, 90, 36, 28, '#fff8ec')}</g>` +
  `${shape('M80 110C64 104 58 90 64 80C70 74 90 74 96 80C102 90 96 104 80 110Z', lit('#ff9a90', '#f04650', '#c42a40'))}` +
  `${shape('M64 80Q72 68 80 76Q88 68 96 80Q88 86 80 82Q72 86 64 80Z', '#5fae5a')}${many([[72, 90], [80, 98], [88, 90]], ([x, y]) => oval(x!, y!, 1.6, 2.4, '#ffe27a'))}`);

const upright = (name: string, size: number, width: number, height: number): Picture => turned(emoji(name, size), 0, width, height);

export const cups: Pictures = {
  sundae: upright('ice-cream', 140, 130, 132),
  shavedIce: upright('shaved-ice', 142, 98, 134),
  cup,
  cone: upright('soft-ice-cream', 150, 96, 142),
  sandwich,
  fish,
  tub,
};

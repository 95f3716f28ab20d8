import { emoji, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, shape, stroke } from '../../../../art/shapes';
import { across, down, gloss, lit, paint, relief, softShadow } from '../../../../art/style';
import { tableTop } from '../../../gameform/storage/furniture';

const firm = relief({ depth: 4, light: '#ffffff 0.55', dark: '#3a2a4a 0.35' });

/** What belongs into each, in white: arrows that go round, a warning, the core of an apple, a full bag. */
const arrow = shape('M-5 -27L9 -4L17 -9L13 13L-8 4L0 -1L-10 -17Z', '#ffffff', 'transform="translate(13 -2)"');
const signs = {
  recycling: many([0, 120, 240], (turn) => `<g transform="rotate(${turn})">${arrow}</g>`),
  warning: shape('M0 -30Q4 -30 7 -25L31 18Q35 27 25 28H-25Q-35 27 -31 18L-7 -25Q-4 -30 0 -30Z', '#ffffff') + bar(-4, -12, 8, 21, 4, '#d94a4a') + oval(0, 18, 4.5, 4.5, '#d94a4a'),
  core: shape('M-22 -18Q0 -8 22 -18Q26 -10 14 -2Q8 4 14 12Q26 20 20 28Q0 34 -20 28Q-26 20 -14 12Q-8 4 -14 -2Q-26 -10 -22 -18Z', '#ffffff') +
    stroke('M0 -16Q0 -26 6 -31', 5, '#ffffff') + oval(-4, 4, 2.4, 4, '#4e9a4c') + oval(5, 7, 2.4, 4, '#4e9a4c'),
  bag: shape('M-10 -20Q-18 -32 -6 -30Q0 -26 6 -30Q18 -32 10 -20Q30 -4 27 16Q24 30 0 30T-27 16Q-30 -4 -10 -20Z', '#ffffff') + stroke('M-10 -18H10', 4, '#7d8797'),
};

const bin = (light: string, middle: string, dark: string, sign: string): Picture =>
  paint(162, 200,
    `<g ${softShadow({ y: 6, soft: 6, opacity: 0.3 })}><g ${firm}>${shape('M14 34H148L136 182Q134 194 122 194H40Q28 194 26 182Z', across(light, middle, dark))}</g></g>` +
      `${oval(81, 32, 70, 19, down(dark, '#2c2a44'))}<g ${firm}><path d="M5 30A76 24 0 0 0 157 30A76 24 0 0 0 5 30ZM17 31A64 16 0 0 1 145 31A64 16 0 0 1 17 31Z" fill="${down(light, middle)}"/></g>` +
      `<g transform="translate(81 98)">${sign}</g>${bar(25, 138, 112, 38, 12, '#fffaf0')}${gloss(36, 84, 5, 24, { turn: 4, opacity: 0.4 })}`);

const cloth = relief({ depth: 7, light: '#ffffff 0.6', dark: '#1f5a60 0.35' });
const armchair = paint(260, 250,
  `<g ${softShadow({ y: 8, soft: 8, opacity: 0.3 })}>${bar(42, 218, 22, 26, 6, '#b06c3f')}${bar(196, 218, 22, 26, 6, '#b06c3f')}<g ${cloth}>` +
    `${bar(32, 10, 196, 190, 54, down('#8fd8d0', '#5db7b4'))}</g></g>` +
    `<g ${cloth}>${bar(40, 132, 180, 62, 26, down('#a9e6dd', '#6fc6c0'))}</g><g ${cloth}>${bar(30, 176, 200, 52, 20, down('#6cc0bc', '#4aa3a4'))}</g>` +
    `<g ${cloth}>${bar(6, 104, 56, 122, 27, across('#a9e6dd', '#5fb9b6'))}${bar(198, 104, 56, 122, 27, across('#9be0d8', '#4fa9a8'))}</g>` +
    many([[90, 64], [130, 54], [170, 64], [110, 100], [150, 100]] as const, ([x, y]) => oval(x, y, 5, 5, lit('#c9f3ea', '#3f9a98'))));

export const furnishings: Pictures = {
  floor: tableTop(['#f1cba6', '#e4b48b'], '#8a4a2e'),
  armchair,
  wish: emoji('thought-balloon', 120),
  可回收物: bin('#8fcdf8', '#4f9be6', '#2f6fc0', signs.recycling),
  有害垃圾: bin('#ffa796', '#ee6a5c', '#c23f4a', signs.warning),
  厨余垃圾: bin('#b4e296', '#6cb966', '#43894a', signs.core),
  其他垃圾: bin('#c3ccd8', '#8f9aac', '#626c80', signs.bag),
};

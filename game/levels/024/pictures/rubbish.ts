import { emoji, type Picture, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { bottle, litter } from '../../../../art/litter';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blob, down, gloss, lit, paint, relief, rounded } from '../../../../art/style';

const firm = relief({ depth: 3, light: '#ffffff 0.7', dark: '#5a3a2e 0.35' });
const thin = relief({ depth: 2, light: '#ffffff 0.8', dark: '#5a3a2e 0.3' });

/** Nobody recycles paper in which something has been wiped up. */
const sauce = shape(blob([[34, 30], [46, 26], [56, 34], [52, 47], [42, 44], [35, 52], [27, 44]]), '#d9653f', 'opacity=".85"') + oval(22, 22, 4.5, 3.5, '#d9653f', 'opacity=".8"');

const paperBall = (light: string, dark: string): Picture =>
  paint(70, 68, `<g ${firm}>${shape(rounded([[10, 24], [28, 6], [50, 9], [64, 24], [62, 46], [44, 62], [20, 58], [6, 44]], 0.25), lit('#ffffff', light, dark))}</g>` +
    stroke('M18 24L36 31L29 48M36 31L54 23M36 31L52 44M14 40L29 48', 3, dark, 'opacity=".6"') + sauce);

const plasticBag = (light: string, dark: string): Picture =>
  paint(92, 106, `<g ${firm}>${stroke('M26 40C16 8 38 2 38 34M66 40C76 8 54 2 54 34', 8, light)}` +
    `${shape('M16 36Q46 44 76 36Q90 66 82 94Q64 104 46 99T10 94Q2 66 16 36Z', lit('#ffffff', light, dark))}</g>` +
    stroke('M30 48Q24 70 32 90M50 50Q56 70 48 92M68 46Q72 64 66 84', 4, dark, 'opacity=".45"'));

const cartonBody = 'M12 50H148L140 132Q139 140 130 140H30Q21 140 20 132Z';
const carton = paint(160, 146, `<g ${firm}>${shape('M12 50L2 26H60L70 50ZM148 50L158 26H100L90 50Z', down('#f0c592', '#d9a266'))}${shape(cartonBody, down('#eebd86', '#d39a5e'))}</g>` +
  `${shape('M16 50H144L136 72H24Z', down('#8a5a34', '#b87d4a'))}<g ${thin}>${shape('M14 62H146L139 134H21Z', down('#efc08a', '#d69f64'))}</g>${bar(104, 108, 24, 16, 4, '#fff3df')}`);
/** Lies over the open one. */
const flaps = paint(160, 72, `<g ${firm}>${shape('M18 16H142L148 66H12Z', down('#f6d2a2', '#e6b47c'))}</g>${shape('M68 16H92L94 66H66Z', '#fbe6c4')}` +
  `${stroke('M16 42H144', 2.5, '#b87d4a', 'opacity=".6"')}`);
/** It can't be shut: whoever takes it sees that there is something in it, and whoever opens it what is left. */
const peeping = (markup: string): Picture => paint(110, 64, `<g ${thin}>${markup}</g>`);
const peeps: Pictures = {
  bookInside: peeping(bar(8, 16, 34, 48, 4, '#7fc96e')),
  newspaperInside: peeping(shape('M46 64L54 4L84 11L76 64Z', '#eceaf2') + stroke('M58 14L76 18M57 22L75 26M56 30L74 34', 3, '#a9a4b9')),
  rubbishBagInside: peeping(shape('M80 64Q78 26 97 20Q110 32 103 64Z', '#5a4a7a')),
};

const rice = (x: number, y: number): string => many(range(9), (index) =>
  oval(x - 20 + (index % 5) * 10, y - 3 + Math.floor(index / 5) * 9 + (index % 2) * 3, 6, 3.4, '#fffdf6', `transform="rotate(${index * 47} ${x - 20 + (index % 5) * 10} ${y})"`));
const riceHeap = paint(84, 58, `<g ${firm}>${shape(blob([[8, 44], [20, 22], [42, 10], [64, 20], [77, 44], [42, 52]]), lit('#ffffff', '#fdf6ea', '#dfd0ba'))}</g>${rice(42, 32)}` +
  `${oval(52, 22, 6, 4, '#f2776c')}${oval(30, 30, 5, 3, '#7fc96e')}`);
const lunchBox = paint(124, 92, `<g ${firm}>${shape('M10 34H114L104 78Q102 86 94 86H30Q22 86 20 78Z', down('#f79a86', '#e2665c'))}${bar(4, 24, 116, 18, 9, down('#ffb9a6', '#f07f70'))}</g>` +
  `${bar(14, 28, 96, 9, 4, '#8a2f34')}`);
const fan = paint(50, 32, `<g ${thin}>${shape(blob([[4, 26], [12, 10], [26, 5], [40, 11], [46, 26], [25, 29]]), lit('#ffffff', '#fdf6ea', '#e2d4c0'))}</g>${oval(30, 12, 5, 3.4, '#f2776c')}` +
  `${oval(16, 16, 4, 2.6, '#7fc96e')}`);

export const rubbish: Pictures = {
  carton,
  lunchBox,
  book: emoji('green-book', 88),
  newspaper: emoji('newspaper', 92),
  shoebox: paint(110, 74, `<g ${firm}>${bar(10, 28, 90, 42, 6, down('#ffd98f', '#efb04e'))}${bar(4, 12, 102, 24, 7, down('#ff9d8c', '#ea6a5e'))}</g>${bar(38, 44, 34, 14, 5, '#fffaf0')}`),
  shirt: emoji('t-shirt', 104),
  cable: paint(96, 92, `<g ${firm}>${many([0, 9, 18], (step) => `<ellipse cx="46" cy="${46 + step * 0.3}" rx="${36 - step}" ry="${30 - step}" fill="none" stroke="#4a4464" stroke-width="7"/>`)}` +
    `${stroke('M70 64Q84 70 80 80', 7, '#4a4464')}${bar(66, 70, 24, 16, 5, '#7a6fa0')}</g>${bar(62, 73, 6, 3, 1, '#ffe08a')}${bar(62, 80, 6, 3, 1, '#ffe08a')}`),
  ...litter,
  wineBottle: bottle('M20 6H34V38Q48 50 48 68V116Q48 124 40 124H14Q6 124 6 116V68Q6 50 20 38Z', '#7fc48a', '#2f7a4e', bar(9, 74, 36, 28, 4, '#fff3d6') + oval(27, 88, 9, 7, '#b04a6a') +
    gloss(14, 60, 3, 10, { turn: 8 })),

  battery: emoji('battery', 78),
  pill: emoji('pill', 74),

  burger: emoji('hamburger', 86),
  riceLeft: riceHeap,
  riceRight: riceHeap,
  leaves: emoji('fallen-leaf', 80),
  mapleLeaf: emoji('maple-leaf', 80),
  eggshell: paint(90, 66, `<g ${firm}>${shape('M6 28L16 36L26 26L36 38L46 28Q50 52 28 58Q6 54 6 28Z', lit('#fffaf2', '#f6dcc0', '#dcb088'))}` +
    `${shape('M46 34L56 42L64 32L74 42L84 30Q90 56 68 62Q46 60 46 34Z', lit('#fffaf2', '#f6dcc0', '#dcb088'))}</g>` +
    oval(68, 43, 9, 4, '#ffd35e', 'opacity=".9"')),
  bone: emoji('bone', 80, { turn: 20 }),
  orangePeel: paint(92, 74, `<g ${firm}>` +
    `${shape('M8 20C20 2 50 0 66 14C88 30 88 60 62 66C44 70 34 56 46 46C56 40 62 46 58 50C70 42 60 26 46 26C30 26 26 44 14 44Q2 38 8 20Z', lit('#ffc46a', '#f99a2e', '#e2761a'))}</g>` +
    stroke('M14 38Q26 18 46 20Q66 24 68 44', 4, '#fff0d2', 'opacity=".75"')),
  melonRind: paint(112, 66, `<g ${firm}>${shape('M4 12C16 74 96 74 108 12L96 12C88 22 80 26 74 18C68 34 58 36 52 24C44 36 34 32 30 20C24 24 18 20 16 12Z', '#fff1e6')}</g>` +
    `${stroke('M9 16C22 64 90 64 103 16', 9, '#4fa95a')}` +
    `${stroke('M18 16Q22 28 31 26Q40 40 52 31Q62 42 74 26Q84 30 94 16', 6, '#f2606a')}${oval(42, 40, 2.4, 3.6, '#3a2a2e')}${oval(68, 39, 2.4, 3.6, '#3a2a2e')}`),

  whiteBag: plasticBag('#f4f7fb', '#b3c4d9'),
  pinkBag: plasticBag('#fbd3de', '#e293ab'),
  rubbishBag: art('rubbishBag', 0.6),
  swab: art('swab', 0.56),
  shards: paint(104, 76, `<g ${firm}>${shape('M6 40L22 12L46 22L40 52L18 60Z', lit('#ffffff', '#dcebf6', '#9fbfd9'))}` +
    `${shape('M52 18L78 8L96 30L74 40Z', lit('#ffffff', '#dcebf6', '#9fbfd9'))}${shape('M50 56L72 48L92 62L66 72Z', lit('#ffffff', '#dcebf6', '#9fbfd9'))}</g>` +
    stroke('M14 42Q26 34 42 38M62 20Q76 18 86 28M60 60L80 62', 4, '#4f8fe0')),
  stub: paint(70, 40, `<g ${thin}><g transform="rotate(-14 35 20)">${bar(6, 12, 34, 16, 5, down('#ffd39a', '#e2a05a'))}` +
    `${shape('M38 12H54L58 16L53 20L59 25L52 28H38Z', down('#ffffff', '#e2dce8'))}${shape('M54 12L62 15L57 20L62 26L52 28L56 20Z', '#7a7484')}</g></g>`),
  crayon: emoji('crayon', 84),
  whiteBall: paperBall('#f3f0fa', '#b9b0d0'),
  blueBall: paperBall('#dff0fb', '#8fb4d6'),

  fish: emoji('fish', 96),
};
export const insides: Pictures = { flaps, ...peeps, fan };

import { emoji, type Picture, type Pictures } from '../../../../art/picture';
import { down, gloss, gradient, lit, paint, relief } from '../../../../art/style';
import { art } from '../../../../art/props';
import { bar, many, oval, shape, stroke } from '../../../../art/shapes';
import { turned } from '../../../gameform/storage/turned';

const soft = relief({ depth: 4 });
const fine = relief({ depth: 2.5 });
const gold = gradient(['#d98a2b', '#ffe27a', '#fff6cf', '#f2b03c', '#d98a2b'], { to: [1, 0], at: [0, 0.3, 0.45, 0.7, 1] });
const dark = gradient(['#2f2244', '#6a5486', '#8a74a6', '#4a3763', '#2f2244'], { to: [1, 0], at: [0, 0.3, 0.42, 0.7, 1] });

/** A lipstick, open, as it stands on its foot. */
const lipstick = (light: string, middle: string, deep: string): Picture =>
  paint(46, 122,
    `<g ${fine}>${shape('M10 60V26C10 12 24 4 33 4Q36 4 36 8V60Z', gradient([deep, middle, light, middle], { to: [1, 0], at: [0, 0.3, 0.6, 1] }))}` +
    `${shape('M11 26C13 14 24 5 34 5C35 16 24 26 11 26Z', light, 'opacity=".75"')}</g>` +
    `<g ${fine}>${bar(6, 54, 34, 24, 4, gold)}</g><g ${soft}>${bar(2, 74, 42, 46, 7, dark)}</g>${bar(2, 84, 42, 3, 0, '#ffe27a', 'opacity=".8"')}`);

const flask = 'M44 52H56C86 56 98 80 92 104C88 122 74 128 50 128C26 128 12 122 8 104C2 80 14 56 44 52Z';
const perfume = paint(100, 132,
  `<g ${fine}>${bar(40, 30, 20, 24, 4, gold)}${oval(50, 20, 19, 17, lit('#ffd0e0', '#f0699a', '#b93a72'))}</g>` +
  `<g ${soft}>${shape(flask, gradient(['#ffe3f0 0.95', '#ffb3d2', '#f07fb2'], { to: [0.6, 1] }))}</g>` +
  shape('M12 92Q30 84 50 91T89 90C92 112 78 122 50 122C24 122 10 114 12 92Z', down('#ff8fbf', '#d94f92'), 'opacity=".75"') +
  `<g ${fine}>${shape('M50 112C36 102 32 96 32 89C32 80 44 77 50 86C56 77 68 80 68 89C68 96 64 102 50 112Z', '#fff3f8')}</g>` + gloss(24, 76, 6, 16, { turn: 22, opacity: 0.95 }));

const nailPolish = paint(56, 112,
  `<g ${soft}>${shape('M19 4H37Q40 4 40 8L43 54H13L16 8Q16 4 19 4Z', dark)}</g>${bar(13, 50, 30, 8, 2, gold)}` +
  `<g ${soft}>${shape('M14 58H42C54 62 54 72 54 84V98Q54 109 43 109H13Q2 109 2 98V84C2 72 2 62 14 58Z',
    gradient(['#c7b2ff', '#9273f0', '#6647c9'], { to: [0.8, 1] }))}</g>${gloss(12, 86, 4, 14, { turn: 0, opacity: 0.9 })}`);

/** A round hand mirror with a cat's ears. */
const handMirror = paint(100, 162,
  `<g ${soft}>${bar(40, 92, 20, 68, 10, gradient(['#d9467a', '#ff9fb8', '#f2678e'], { to: [1, 0] }))}` +
  `${shape('M10 30L14 3Q16 -1 20 2L42 16ZM90 30L86 3Q84 -1 80 2L58 16Z', '#ff8fae')}${oval(50, 54, 48, 48, gradient(['#ffb9cc', '#f2678e'], { to: [1, 1] }))}</g>` +
  `${oval(50, 54, 37, 37, gradient(['#f4fdff', '#bfe8f8', '#8fcdf0'], { to: [1, 1] }))}${shape('M24 66L58 20L70 24L32 78Z', '#fff', 'opacity=".65"')}`);

/** Tongs that make curls. */
const curler = paint(48, 196,
  `<g ${fine}>${bar(15, 2, 18, 104, 9, gradient(['#b8892f', '#ffe9a0', '#ffd35e', '#c98a2b'], { to: [1, 0] }))}</g><g ${fine}>` +
  `${bar(27, 18, 9, 96, 4, gradient(['#fff0b8', '#d99a3a'], { to: [1, 0] }))}</g>` +
  `<g ${soft}>${shape('M8 104H40L37 180Q36 194 24 194T11 180Z', gradient(['#2f8f9a', '#9fe6dd', '#4fbcbc', '#2f8f9a'], { to: [1, 0], at: [0, 0.35, 0.7, 1] }))}</g>` +
  oval(24, 126, 6, 6, '#fff3e4') + many([144, 154, 164], (y) => stroke(`M18 ${y}H30`, 3, '#1f6f7a', 'opacity=".55"')));

const upright = (name: string, scale: number, width: number, height: number, angle = 45): Picture => turned(art(name, scale), angle, width, height);

export const cosmetics: Pictures = {
  perfume,
  lotion: turned(art('lotion', 0.78), 0, 84, 132),
  foundation: art('foundation', 0.68),
  creamJar: art('creamJar', 0.72),
  blush: art('blush', 0.68),
  nailPolish,
  lipstickRed: lipstick('#ffa08f', '#f2505c', '#b82848'),
  lipstickPlum: lipstick('#eab0f0', '#b45cc8', '#7a3494'),
  brushBig: upright('brushBig', 0.72, 66, 172),
  brushSmall: upright('brushSmall', 0.74, 32, 160),
  mascara: upright('mascara', 0.76, 34, 168),
  comb: upright('comb', 0.72, 64, 142),
  handMirror,
  curler,
  eyeshadow: art('eyeshadow', 0.76),
  ribbon: turned(emoji('ribbon', 124), 0, 116, 106),
};

import { dice } from '../../../../art/dice';
import type { Picture, Pictures } from '../../../../art/picture';
import { many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blob, gloss, inside, lit, paint, relief, softShadow, type Point } from '../../../../art/style';
import { half } from '../sizes';

const [a, b] = half;
const size = [a * 2 + 16, b * 2 + 16] as const;
const [cx, cy] = [a + 8, b + 8];

/** Poured and spread by hand: never quite round. */
const edge = (seed: number, share = 1): string => {
  const roll = dice(seed);
  return blob(range(22).map((index): Point => {
    const way = share * roll(0.965, 1);
    return [cx + Math.cos((index / 22) * 2 * Math.PI) * a * way, cy + Math.sin((index / 22) * 2 * Math.PI) * b * way];
  }));
};
/** So many points on it, evenly strewn. */
const strewn = (count: number, seed: number, share = 0.9): Point[] => {
  const roll = dice(seed);
  return range(count).map((index) => {
    const [way, angle] = [Math.sqrt((index + 0.5) / count) * share, index * 2.4 + roll(0, 0.6)];
    return [cx + Math.cos(angle) * a * way, cy + Math.sin(angle) * b * way];
  });
};
const flat = relief({ depth: 4, light: '#ffffff 0.7', dark: '#a8632a 0.35' });
const sheet = (markup: string, density = 0.8): Picture => paint(...size, markup, density);

const batterShape = edge(3);
const rings = many([0.3, 0.52, 0.74, 0.9], (share, index) =>
  `<ellipse cx="${cx}" cy="${cy}" rx="${a * share}" ry="${b * share}" fill="none" stroke="#ffffff" stroke-width="6" stroke-dasharray="${70 + index * 30} ${24 + index * 6}" opacity=".6"/>`);
const batter = sheet(`<g ${flat}>${shape(batterShape, lit('#fffaf0', '#fdeccb', '#f4d6a4'))}</g>${inside(batterShape, rings)}` +
  many(strewn(26, 5), ([x, y], index) => oval(x, y, 2 + (index % 3), 1.6 + (index % 3), '#e9bf85', 'opacity=".7"')));

const eggShape = edge(9, 0.96);
const eggSheet = sheet(`<g ${flat}>${shape(eggShape, lit('#fff3a0', '#ffd34d', '#f2a92e'))}</g>${inside(eggShape,
  many(strewn(16, 11), ([x, y], index) => stroke(`M${x - 30} ${y}q${16 + (index % 4) * 6} ${index % 2 ? 18 : -18} 58 ${4 - (index % 3) * 5}`, 7 + (index % 3) * 4, '#fffbe8', 'opacity=".75"')) +
    many(strewn(14, 13), ([x, y]) => oval(x, y, 7, 4.5, '#e8912a', 'opacity=".28"')))}`);

const sauce = sheet(inside(edge(21, 0.84), `<rect width="${size[0]}" height="${size[1]}" fill="${lit('#e8643a', '#cf4326', '#a82c1c')}" opacity=".86"/>` +
  many(range(9), (index) => stroke(`M0 ${18 + index * 30}q${a * 0.5} -16 ${a} 0t${a + 20} 0`, 6, '#ff9d6a', 'opacity=".6"'))));
const sesame = sheet(many(strewn(90, 31, 0.86), ([x, y], index) =>
  `<g transform="translate(${x} ${y}) rotate(${(index * 67) % 180})">${oval(0, 0, 6, 3.4, index % 4 ? '#fff6dc' : '#3a2a26')}${index % 4 ? oval(1, 1, 4, 2, '#e9c98a') : ''}</g>`));

const puddle = paint(150, 120, `<g ${flat}>${shape(blob([[10, 62], [24, 26], [66, 10], [112, 18], [140, 52], [126, 92], [78, 110], [30, 98]]), lit('#fffaf0', '#fdeccb', '#f2d3a0'))}</g>` +
  gloss(56, 40, 26, 10, { turn: -12, opacity: 0.9 }), 1.2);
const egg = paint(92, 78, `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#b98a4a 0.3' })}>` +
  `${shape(blob([[6, 40], [22, 14], [50, 6], [78, 18], [88, 44], [68, 66], [40, 72], [16, 62]]), '#fffdf4')}` +
  `${oval(46, 38, 20, 17, lit('#ffe680', '#ffb52e', '#f08a1a'))}</g>${gloss(39, 31, 7, 4, { opacity: 0.95 })}`, 1.4);

const crust = lit('#ffe6a4', '#f6bf62', '#d98a34');
const browned = many(range(20), (index) => oval(24 + ((index * 53) % 290), 20 + ((index * 31) % 110), 9 + (index % 3) * 4, 6, '#c06f24', 'opacity=".3"'));
const moon = `M8 14H${2 * a + 8}C${2 * a + 4} ${b * 0.8} ${a * 1.5} ${b + 8} ${a + 8} ${b + 8}C${a * 0.5} ${b + 8} 12 ${b * 0.8} 8 14Z`;
const frill = many(range(11), (index) => `<g ${relief({ depth: 2 })}>${oval(34 + index * 27, 16 + (index % 2) * 4, 20, 13, ['#8fd06a', '#f2a04a', '#e86a5a'][index % 3]!)}</g>`);
/** One half over the other, with all that looks out of it. */
const folded = paint(2 * a + 16, b + 22, `<g ${softShadow({ y: 5, soft: 5 })}>${frill}<g ${relief({ depth: 6, light: '#fff6dc 0.8', dark: '#8a4a1a 0.4' })}>${shape(moon, crust)}</g></g>` +
  `${inside(moon, browned)}`, 1.3);

const paper = (markup: string): string => `<g ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#8a5a3a 0.3' })}>` +
  `${shape('M18 64L132 64L112 196Q110 206 100 206H50Q40 206 38 196Z', lit('#ffffff', '#fdf0dc', '#e9d0b0'))}</g>${markup}`;
const stripes = inside('M18 64L132 64L112 196Q110 206 100 206H50Q40 206 38 196Z', many([86, 112, 138, 164, 190], (y) => stroke(`M0 ${y}L150 ${y - 14}`, 7, '#f2675c', 'opacity=".75"')));
const filling = `<g ${relief({ depth: 2.5 })}>${many([[34, 46, '#8fd06a'], [58, 34, '#e86a5a'], [84, 32, '#8fd06a'], [108, 42, '#f2a04a'], [72, 44, '#ffd34d']] as const,
  ([x, y, hue]) => oval(x, y, 22, 18, hue))}</g>`;
const roll = (bite: string): string => `<g ${relief({ depth: 5, light: '#fff6dc 0.8', dark: '#8a4a1a 0.4' })}>${shape(`M20 120L14 56Q16 36 36 40${bite}Q134 36 136 56L130 120Z`, crust)}</g>`;
/** In its paper, ready to be eaten, and after the first bites. */
const wrapped = (bite: string, more: string): Picture => paint(150, 212, `<g ${softShadow({ y: 5, soft: 4 })}>${more}${roll(bite)}</g>${paper(stripes)}`, 1.3);

export const pancake: Pictures = {
  batter, eggSheet, sauce, sesame, puddle, egg, folded,
  wrapped: wrapped('Q76 62 114 40', filling),
  bitten1: wrapped('Q44 66 62 60Q72 78 88 62Q104 66 114 40', many([[104, 44, '#f2a04a'], [42, 46, '#8fd06a']] as const, ([x, y, hue]) => oval(x, y, 18, 14, hue))),
  bitten2: wrapped('Q34 74 50 70Q62 92 78 76Q96 90 108 66Q118 62 114 44', ''),
  /** What is still a circle of the one half when it goes over. */
  flap: paint(2 * a + 16, b + 10, `<g transform="translate(0 ${b + 12}) scale(1 -1)">${shape(moon, crust)}${inside(moon, browned)}</g>`, 1),
};

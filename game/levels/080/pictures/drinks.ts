import type { Picture, Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, down, gloss, lit, mirrored, paint, relief, star, type Curve } from '../../../../art/style';

const solid = relief({ depth: 3.5, light: '#ffffff 0.6', dark: '#3a1a20 0.4' });
const thin = relief({ depth: 2, light: '#ffffff 0.8', dark: '#5a2e2e 0.35' });

interface Bottle {
  width: number;
  height: number;
  /** Half of it. */
  neck: number;
  /** Where the neck ends and where the body begins, from the top. */
  shoulders: readonly [number, number];
  glass: readonly [light: string, main: string, dark: string];
  foil: string;
  label?: string;
  /** On the label, around [0, 0]. */
  mark: string;
}

const body = ({ width, height, neck, shoulders: [from, to] }: Bottle): string => {
  const half = width / 2 - 3;
  const foot: Curve = [half, height - 6, half - 2, height - 3, half - 9, height - 3];
  return mirrored([neck, 6], [neck, 6, neck, from, neck, from], [neck, from + (to - from) * 0.55, half, from + (to - from) * 0.45, half, to],
    [half, to, half, height - 14, half, height - 14], foot);
};

/** Stands on the lower edge of its picture. */
function bottle(about: Bottle): Picture {
  const { width, height, neck, shoulders: [from, to], glass: [light, main, dark], foil, label = '#fff7e6', mark } = about;
  const [top, tall] = [to + (height - to) * 0.2, (height - to) * 0.52];
  return paint(width, height, `<g transform="translate(${width / 2} 0)"><g ${solid}>${shape(body(about), across(main, light, main, dark))}</g>` +
    `<g ${thin}>${bar(-neck - 2, 3, 2 * neck + 4, from * 0.62, 4, foil)}${bar(-neck - 3.5, 3, 2 * neck + 7, 8, 3, foil)}</g>` +
    `<g ${thin}>${bar(-width / 2 + 5, top, width - 10, tall, 5, label)}</g><g transform="translate(0 ${top + tall / 2})">${mark}</g>` +
    `${bar(-width / 2 + 8, to - 2, 5, height - to - 14, 2.5, '#ffffff', 'opacity=".5"')}</g>`, 1.6);
}

const grapes = many([[-6, -5], [2, -5], [10, -5], [-2, 2], [6, 2], [2, 9]], ([x, y]) => oval(x! - 2, y!, 4.6, 4.6, lit('#c58ae0', '#7a3fa8'))) + stroke('M0 -10q2 -5 7 -5', 2.5, '#5fae5a');
const sun = oval(0, 0, 7, 7, '#f7b733') + many(range(8), (index) => `<path d="M0 -10V-14" stroke="#f7b733" stroke-width="3" stroke-linecap="round" transform="rotate(${index * 45})"/>`);
const heart = shape('M0 11C-20 -3 -11 -15 0 -6C11 -15 20 -3 0 11Z', '#f2675c');
const leaf = shape('M-10 8C-12 -8 4 -12 12 -10C12 2 4 12 -10 8Z', '#5fae5a') + stroke('M-12 11L6 -5', 2, '#fff7e6');
const cherry = stroke('M-6 4Q-4 -8 6 -12M7 5Q8 -6 6 -12', 2.4, '#5fae5a') + oval(-7, 6, 6, 6, lit('#ff8f8f', '#d9304a')) + oval(7, 7, 6, 6, lit('#ff8f8f', '#d9304a'));
const crown = shape('M-12 8L-14 -7L-6 -1L0 -10L6 -1L14 -7L12 8Z', '#f7b733');

const bottles: Pictures = {
  redWine: bottle({ width: 46, height: 150, neck: 7, shoulders: [44, 66], glass: ['#6d8f4e', '#35592f', '#213c22'], foil: '#c92f4a', mark: grapes }),
  whiteWine: bottle({ width: 48, height: 136, neck: 7, shoulders: [34, 74], glass: ['#f4f7b4', '#d5dd78', '#a9b650'], foil: '#f7c433', mark: sun }),
  rose: bottle({ width: 52, height: 128, neck: 8, shoulders: [30, 56], glass: ['#ffd9dc', '#ff9fae', '#e56f8a'], foil: '#fff1f1', mark: heart }),
  champagne: bottle({ width: 58, height: 138, neck: 8, shoulders: [42, 78], glass: ['#7fb183', '#2f7a53', '#1c5238'], foil: '#f7c64a', label: '#ffe7a0', mark: shape(star(0, 0, 13), '#e08a1e') }),
  gin: bottle({ width: 62, height: 118, neck: 10, shoulders: [26, 38], glass: ['#c6efff', '#62bdf0', '#2f83cc'], foil: '#ffffff', mark: leaf }),
  cherry: bottle({ width: 66, height: 106, neck: 10, shoulders: [28, 50], glass: ['#ff9d8c', '#e5374f', '#ab1d40'], foil: '#8a5a3c', mark: cherry }),
  whisky: bottle({ width: 66, height: 122, neck: 9, shoulders: [32, 42], glass: ['#ffd98a', '#ee9a34', '#b9601c'], foil: '#5a3a2a', mark: crown }),
};

const glassy = across('#a8dcf6', '#eefaff', '#d2effc', '#8fcbee');
const clear = relief({ depth: 2.5, light: '#ffffff 0.95', dark: '#3a7fae 0.45' });
const stem = (half: number, from: number, to: number): string => bar(-3, from, 6, to - from, 3, glassy) + oval(0, to, half, 4.5, glassy);
const stands = (width: number, height: number, markup: string): Picture => paint(width, height, `<g transform="translate(${width / 2} 0)">${markup}</g>`, 1.6);

/** Empty, and so clean that they shine. */
const glasses: Pictures = {
  wineGlass: stands(72, 108, `<g ${clear}>${shape(mirrored([25, 4], [34, 30, 28, 58, 0, 62]), glassy)}${stem(23, 60, 101)}</g>${gloss(-16, 28, 4, 14, { turn: 8, opacity: 1 })}`),
  martini: stands(96, 106, `<g ${clear}>${shape('M-44 6H44Q46 10 43 13L4 54H-4L-43 13Q-46 10 -44 6Z', glassy)}${stem(25, 50, 99)}</g>${stroke('M-32 14L-13 34', 5, '#ffffff')}`),
  tumbler: stands(76, 78, `<g ${clear}>${shape('M-35 4H35L30 68Q29 75 22 75H-22Q-29 75 -30 68Z', glassy)}</g>` +
    `${many([-18, -6, 6, 18], (x) => stroke(`M${x} 48L${x * 0.9} 68`, 4, '#7fc0e6', 'opacity=".7"'))}${bar(-26, 12, 6, 28, 3, '#ffffff')}`),
  mug: stands(96, 94, `<g ${clear}><path d="M22 26H34Q43 26 43 36V58Q43 68 34 68H22" fill="none" stroke="#a8dcf6" stroke-width="10"/>` +
    `${bar(-42, 5, 68, 86, 12, glassy)}</g>${many([-28, -8, 12], (x) => bar(x - 5, 22, 10, 54, 5, '#8fcbee', 'opacity=".6"'))}${bar(-34, 14, 5, 62, 2.5, '#ffffff')}`),
};

const steel = across('#aebbd0', '#ffffff', '#d9e2ee', '#8a9ab6');
const cold = relief({ depth: 3, light: '#ffffff 0.9', dark: '#3f4f70 0.4' });
const cube = (x: number, y: number, turn: number): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><g ${clear}>${bar(-15, -15, 30, 30, 7, lit('#f4fdff', '#9fdcf8'))}</g>${bar(-9, -10, 10, 5, 2.5, '#ffffff')}</g>`;
const barWare: Pictures = {
  shaker: stands(64, 124, `<g ${cold}>${shape('M-28 50H28L21 114Q20 121 13 121H-13Q-20 121 -21 114Z', steel)}${shape('M-28 48C-27 32 -14 30 -13 20H13C14 30 27 32 28 48Z', steel)}` +
    `${bar(-12, 3, 24, 20, 7, steel)}${bar(-30, 45, 60, 9, 4, steel)}</g>${bar(-15, 60, 6, 46, 3, '#ffffff', 'opacity=".9"')}`),
  iceBucket: stands(112, 110, `${cube(-22, 28, -14)}${cube(20, 26, 18)}${cube(0, 20, 4)}<g ${cold}>${shape('M-46 38H46L36 98Q34 106 26 106H-26Q-34 106 -36 98Z', steel)}` +
    `${bar(-51, 32, 102, 13, 6, steel)}` +
    `${oval(-49, 56, 6, 9, steel)}${oval(49, 56, 6, 9, steel)}</g>${bar(-30, 52, 7, 42, 3.5, '#ffffff', 'opacity=".9"')}`),
};

const wood = down('#f0b878', '#d08a4a', '#a9642f');
const hoop = down('#b9a9b4', '#7d6c80');
const keg = paint(164, 160, `<g ${relief({ depth: 5, light: '#fff0d0 0.7', dark: '#5a2a14 0.4' })}>${oval(82, 74, 70, 70, hoop)}${oval(82, 74, 60, 60, wood)}</g>` +
  `${many([-36, -18, 0, 18, 36], (x) => stroke(`M${82 + x} ${74 - Math.sqrt(56 * 56 - x * x)}V${74 + Math.sqrt(56 * 56 - x * x)}`, 2.5, '#8a4f26', 'opacity=".5"'))}` +
  `<g ${thin}>${shape('M16 132L30 112Q82 146 134 112L148 132V150Q148 156 142 156H22Q16 156 16 150Z', down('#d9955f', '#a9642f'))}</g>` +
  `<g ${relief({ depth: 3, light: '#fffbe0 0.9', dark: '#8a4a10 0.5' })}>${bar(74, 62, 16, 34, 7, '#f7c64a')}${bar(60, 54, 44, 12, 6, '#f7c64a')}${bar(76, 90, 12, 20, 5, '#e9a530')}</g>` +
  `<g transform="translate(82 34) scale(.9)">${grapes}</g>`, 1.6);

export const drinks: Pictures = { ...bottles, ...glasses, ...barWare, keg };

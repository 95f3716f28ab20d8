import type { Pictures } from '../../../../art/picture';
import { blur, down, gloss, gradient, inside, lit, mirrored, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

export const width = 480;
export const height = 500;

/** Everything is drawn around x = 0. */
const centred = (markup: string): string => `<g transform="translate(${width / 2} 0)">${markup}</g>`;
const flip = (d: string): string => d.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_pair, x: string, y: string) => `${-Number(x)} ${y}`);

const bodice = mirrored([0, 52], [26, 52, 48, 38, 54, 12], [72, 14, 90, 22, 104, 34], [96, 64, 94, 96, 90, 118], [80, 150, 74, 180, 76, 210]);
const sleeve = 'M56 12C92 10 134 26 154 66C164 86 162 106 150 120C134 130 110 128 90 118C90 82 82 44 56 12Z';
const neck = 'M-54 12C-30 22 30 22 54 12C48 38 26 54 0 54C-26 54 -48 38 -54 12Z';

/** The hem's points, from right to left: the hem hangs lowest in the middle. */
const folds = range(8).map((index) => 1 - (index / 7) * 2).map((part) => ({ x: Math.round(226 * part), y: Math.round(450 + 34 * (1 - part ** 2)) }));
const hem = folds.slice(1).map(({ x, y }, index) => `Q${(x + folds[index]!.x) / 2} ${(y + folds[index]!.y) / 2 + 18} ${x} ${y}`).join('');
const skirt = `M-76 200L76 200C98 270 166 372 226 450${hem}C-166 372 -98 270 -76 200Z`;

/** Runs the other way round: shapes that overlap must turn alike, or they cancel each other. */
const backwards = (d: string): string => {
  const [start, ...rest] = [...d.matchAll(/-?[\d.]+ -?[\d.]+/g)].map(([pair]) => pair).reverse();
  return `M${start}C${rest.join(' ')}Z`;
};
const outline = [bodice, sleeve, backwards(flip(sleeve)), skirt, neck].join('');

/** Markup only where the dress is, in the box of its picture. */
export const onDress = (markup: string): string => centred(inside(outline, `<g transform="translate(${-width / 2} 0)">${markup}</g>`));

const cloth = lit('#c9f6e8', '#7fdccb', '#4ab8ae');
const soft = relief({ depth: 5, light: '#ffffff 0.6', dark: '#0d5a63 0.35' });

const paw = (x: number, y: number, scale: number, turn: number): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${oval(0, 5, 8, 6.5, '#fff')}` +
  `${many([[-9, -3], [-3.5, -9], [3.5, -9], [9, -3]], ([dx, dy]) => oval(dx!, dy!, 2.8, 3.6, '#fff'))}</g>`;
/** Rows that widen with the skirt. */
const paws = many(range(5), (row) => many(range(row + 2), (index) => {
  const part = (index + 0.5) / (row + 2) * 2 - 1;
  const spread = 84 + row * 33;
  return paw(Math.round(part * spread * 1.04), Math.round(246 + row * 43 - 10 * part ** 2), 1, part * 26);
}));

const pleats = many(folds.slice(1, -1), ({ x, y }) => {
  const fold = `M${Math.round(x * 0.3)} 216C${Math.round(x * 0.42)} 290 ${Math.round(x * 0.74)} 380 ${x} ${y}`;
  return stroke(fold, 11, '#14737c', `opacity=".26" ${blur(4)}`) + stroke(fold, 5, '#ffffff', `opacity=".4" transform="translate(-9 0)" ${blur(2)}`);
});
const lace = `M226 450${hem}`;
const frill = stroke(lace, 46, '#ffffff') + stroke(lace, 46, '#bfe3ea', 'opacity=".5" stroke-dasharray="3 13"') + `<g transform="translate(0 -27)">${stroke(lace, 6, '#f2675c')}</g>`;

const collar = 'M0 54C-24 54 -50 40 -56 10C-74 14 -84 34 -80 54C-72 78 -22 84 0 54Z';
const cuff = stroke('M152 122C134 132 110 130 90 120', 12, '#ffffff') + stroke('M152 122C134 132 110 130 90 120', 12, '#bfe3ea', 'opacity=".45" stroke-dasharray="2 10"');
const bow = `<g transform="translate(0 208)"><g ${relief({ depth: 4 })}>` +
  `${shape('M-4 6C-14 34 -24 50 -34 64L-18 62L-10 74C-2 52 2 30 4 8ZM4 6C14 34 24 50 34 64L18 62L10 74C2 52 -2 30 -4 8Z', '#f2675c')}` +
  `${shape('M0 0C-18 -24 -50 -28 -54 -12C-56 2 -54 16 -50 22C-38 28 -16 16 0 2C16 16 38 28 50 22C54 16 56 2 54 -12C50 -28 18 -24 0 0Z',
    lit('#ffb59c', '#f47b68', '#d94a4a'))}${oval(0, 1, 12, 13, lit('#ffb59c', '#f2675c', '#d94a4a'))}</g></g>`;

const dress = paint(width, height, centred(
  `<g ${soft}>${shape(neck, down('#1f7f88', '#3a9ca0'))}</g>` +
    `<g ${soft}>${shape(sleeve, cloth)}${shape(flip(sleeve), cloth)}</g>${cuff}<g transform="scale(-1 1)">${cuff}</g>` +
    `<g ${soft}>${shape(skirt, gradient(['#b4efe0', '#74d6c6', '#49b6ae'], { to: [0.7, 1] }))}</g>${inside(skirt, paws + pleats + frill)}` +
    `<g ${soft}>${shape(bodice, cloth)}</g>${inside(bodice, stroke('M-40 84C-34 130 -34 170 -42 206M40 84C34 130 34 170 42 206', 9, '#14737c', `opacity=".2" ${blur(3)}`))}` +
    `<g ${relief({ depth: 3, dark: '#2f8f9a 0.35' })}>${shape(collar, '#ffffff')}${shape(flip(collar), '#ffffff')}</g>` +
    many([104, 134, 164], (y) => oval(0, y, 6, 6, lit('#fff3c4', '#ffd35e', '#e08a1e'))) +
    `<g ${relief({ depth: 3 })}>${bar(-79, 196, 158, 24, 9, down('#ff8f7c', '#e2574f'))}</g>${bow}${gloss(-112, 52, 24, 11, { turn: 34, opacity: 0.5 })}`,
));

/** Light on crumpled cloth: dark where it turns away, bright where it faces the window. What the iron is for. */
const crumple = (id: string, hue: string, slope: number, shift: number): string =>
  `<filter id="${id}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB">` +
  `<feTurbulence type="fractalNoise" baseFrequency=".015 .01" numOctaves="2" seed="8"/><feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 1 0 0 0 0"/>` +
  `<feGaussianBlur stdDeviation="3"/><feDiffuseLighting surfaceScale="60" lighting-color="#fff"><feDistantLight azimuth="230" elevation="52"/>` +
  `</feDiffuseLighting><feGaussianBlur stdDeviation="2"/><feColorMatrix values="0 0 0 0 ${hue} ${slope} 0 0 0 ${shift}"/></filter>${bar(0, 0, width, height, 0, '#000', `filter="url(#${id})"`)}`;
const creases = paint(width, height, onDress(crumple('crumpleDark', '.03 0 0 0 0 .28 0 0 0 0 .34', -0.75, 0.5) + crumple('crumpleLight', '1 0 0 0 0 1 0 0 0 0 1', 1.7, -1.4)), 0.45);

/** Darker and heavier, most of all where the water gathers. */
const wet = paint(width, height, onDress(bar(0, 0, width, height, 0, down('#0b5c78 0.1', '#0b5c78 0.14', '#0a4a66 0.3'))), 0.4);

export const dressPictures: Pictures = { dress, creases, wet };

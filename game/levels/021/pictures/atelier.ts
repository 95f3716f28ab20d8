import { cats } from '../../../../art/cat';
import { place, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, blur, colour, down, glow, gloss, gradient, inside, paint, relief, softShadow, star } from '../../../../art/style';

/* A painter's table. Its wall is nearly grey, so that it takes no side between two colours. */

const width = 1700;
const height = 750;
const edge = 560;

const pinned = (x: number, y: number, turn: number, drawing: string): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn})" opacity=".8"><g ${softShadow({ y: 4, soft: 4, opacity: 0.16 })}>${bar(-70, -52, 140, 108, 6, '#fffdf8')}</g>${drawing}` +
    `${oval(0, -46, 6, 6, '#f3a99c')}</g>`;
const rainbow = many(['#f7bcb2', '#fbe0a8', '#c3e3c4', '#bcd6ee'], (hue, index) => stroke(`M${-48 + index * 9} 38A${48 - index * 9} ${52 - index * 9} 0 0 1 ${48 - index * 9} 38`, 8, hue));
const sun = shape(star(0, 6, 36, { tips: 9, waist: 0.7 }), '#fbdc9c');
const fish = `${oval(-6, 6, 34, 19, '#b9d8ec')}${shape('M22 6L50 -12V24Z', '#b9d8ec')}${oval(-22, 2, 4, 4, '#7d97ab')}`;
const self = place(cats['cat-happy']!, -62, -50, 0.3);

const jar = (x: number, hues: readonly string[]): string =>
  many(hues, (hue, index) => {
    const turn = (index - (hues.length - 1) / 2) * 13;
    return `<g transform="translate(${x} ${edge + 10}) rotate(${turn})">${bar(-5, -210, 10, 150, 5, '#e9c9a4')}${bar(-8, -226, 16, 30, 4, '#cfd3d8')}` +
      `${shape('M-9 -224C-12 -250 -4 -262 0 -276C4 -262 12 -250 9 -224Z', hue)}</g>`;
  }) + `${bar(x - 46, edge - 110, 92, 126, 20, across('#ffffff 0.75', '#dfe9ee 0.6', '#ffffff 0.75'))}${bar(x - 40, edge - 50, 80, 60, 14, '#bcd6ea', 'opacity=".55"')}`;

const atelier = paint(
  width,
  height,
  `<rect width="${width}" height="${height}" fill="${down('#eeece8', '#e6e2dc')}"/>${oval(850, 300, 700, 340, glow('#ffffff 0.65', '#ffffff 0'))}` +
    stroke('M-20 96Q430 150 850 84T1720 104', 4, '#d8cdbf') +
    pinned(160, 190, -5, rainbow) + pinned(390, 196, 4, sun) + pinned(1320, 176, -4, self) + pinned(1550, 186, 5, fish) +
    `<rect y="${edge}" width="${width}" height="${height - edge}" fill="${down('#f0d3b0', '#dfb58c')}"/><rect y="${edge - 6}" width="${width}" height="12" fill="#fff3e2"/>` +
    `<rect y="${edge + 6}" width="${width}" height="18" fill="#7a3b1e" opacity=".07"/>` +
    jar(1610, ['#f3b1a4', '#b9d7c3', '#f5d596']) + jar(70, ['#b9cfe8', '#d7c1e6']),
  1,
);

const EDGE = 62;
/** Enamelled tin; what lies in it lies in a well. It stretches with the number of its pans. */
const tin = paint(
  260,
  260,
  `<g ${softShadow({ y: 9, soft: 9, opacity: 0.42 })}><g ${relief({ depth: 6, light: '#ffffff 0.95', dark: '#9a7a5a 0.45' })}>${bar(14, 12, 232, 228, 44, down('#fffefa', '#f3eadf'))}</g></g>` +
    bar(EDGE - 24, EDGE - 26, 260 - 2 * EDGE + 48, 260 - 2 * EDGE + 44, 26, down('#8b8078', '#a1968d'), relief({ depth: 6, light: '#4a3a30 0.5', dark: '#ffffff 0.45' })),
  1.5,
);

const SIZE = 125;
const cake = `M34 4H91Q121 4 121 34V91Q121 121 91 121H34Q4 121 4 91V34Q4 4 34 4Z`;

/** A cake of paint. White and grey: it takes the colour that is asked for, the same over its whole face. */
const pan = paint(SIZE, SIZE, `<g ${relief({ depth: 5, light: '#ffffff 0', dark: '#000000 0.26' })}>${shape(cake, '#ffffff')}</g>`);
/** Wet, over any colour. */
const wet = paint(
  SIZE,
  SIZE,
  inside(cake, `${gloss(38, 22, 24, 8, { turn: -8, opacity: 0.75 })}${oval(76, 18, 5, 4, '#ffffff', 'opacity=".6"')}${stroke('M18 100Q62 118 108 98', 5, '#ffffff', `opacity=".22" ${blur(2)}`)}`),
);

const drop = (path: string) => paint(60, 60, shape(path, '#ffffff'));

/** An eye that misses nothing. */
const mark = paint(
  104,
  104,
  `<g ${softShadow({ y: 4, soft: 4, opacity: 0.35 })}><g ${relief({ depth: 4, light: '#fff8d0 0.9', dark: '#b3640e 0.5' })}>` +
    `${oval(52, 50, 44, 44, gradient([colour.goldLight, colour.gold, colour.goldDark], { to: [0.7, 1] }))}</g></g>` +
    `${shape('M16 50Q52 16 88 50Q52 84 16 50Z', '#fffef6')}${oval(52, 50, 17, 18, down('#8ed07a', '#3f9a58'))}${oval(52, 50, 6, 15, '#26150c')}${oval(47, 43, 4, 4, '#ffffff')}`,
);

export const atelierPictures: Pictures = {
  atelier,
  tin,
  pan,
  wet,
  mark,
  halo: paint(
    150,
    150,
    `<g ${softShadow({ y: 2, soft: 3, opacity: 0.35 })}>${bar(9, 9, 132, 132, 38, 'none', 'stroke="#ffd34f" stroke-width="9"')}` +
      `${bar(9, 9, 132, 132, 38, 'none', 'stroke="#fff3b8" stroke-width="3"')}</g>`,
  ),
  /** Every colour that was found gets its place on it. */
  card: paint(850, 60, `<g ${softShadow({ y: 4, soft: 4, opacity: 0.3 })}>${bar(8, 6, 834, 44, 12, down('#fffefa', '#fbf0e0'))}</g>` +
    `${many(range(40), (index) => bar(28 + index * 20, 13, 15, 30, 5, '#e8dccd'))}`),
  swatch: paint(15, 30, bar(0, 0, 15, 30, 5, '#ffffff'), 2),
  blot1: drop('M30 4C44 6 54 16 52 28C58 36 46 54 32 52C18 58 4 48 8 34C2 20 14 4 30 4Z'),
  blot2: drop('M30 8C38 22 44 28 43 37A13 13 0 0 1 17 37C16 28 22 22 30 8Z'),
};

import type { Picture, Pictures } from '../../../../art/picture';
import { down, gradient, inside, lit, paint, relief, star } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

/*
 * Nails from near, each around the middle of its picture, so that one takes the place of the other. The finger ends at y = -48.
 */
const [width, height] = [110, 240];
const around = (markup: string, density = 2): Picture => paint(width, height, `<g transform="translate(${width / 2} ${height / 2})">${markup}</g>`, density);

const bed = 'C-39 -12 -39 -28 -36 -40';
const short = `M-35 28${bed}C-30 -54 30 -54 36 -40C39 -28 39 -12 35 28C30 48 -30 48 -35 28Z`;
/** Chipped, and grown askew. */
const ragged = `M-35 28${bed}L-37 -76C-38 -88 -26 -84 -22 -94C-16 -104 -8 -92 -2 -98C6 -108 12 -102 14 -88C18 -80 24 -92 32 -86C38 -80 38 -72 36 -40C39 -28 39 -12 35 28C30 48 -30 48 -35 28Z`;
const free = 'M2 62Q40 38 78 62L74 18C70 -4 10 -4 6 18Z';

const pink = down('#ffd9cf', '#ffc3b8', '#f7ab9f');
const moon = shape('M-24 36C-20 18 20 18 24 36C18 46 -18 46 -24 36Z', '#fff1e8', 'opacity=".75"');
const volume = relief({ depth: 4, light: '#ffffff 0.8', dark: '#a8543c 0.35' });
const shine = (opacity: number): string => bar(-25, -30, 11, 52, 6, '#ffffff', `opacity="${opacity}"`);

const raw = around(`<g ${relief({ depth: 4, light: '#fffbe0 0.9', dark: '#7a5a1e 0.5' })}>${shape(ragged, down('#e9d79a', '#e3c98c', '#dcb489', '#d9a58a'))}</g>` +
  inside(ragged, stroke('M-17 -80C-14 -40 -20 0 -15 36M15 -74C10 -40 18 0 13 38', 4, '#9a7236', 'opacity=".4"') + shape('M-40 -40Q0 -60 40 -40V-120H-40Z', '#fff3c4', 'opacity=".5"') +
    oval(16, -8, 9, 7, '#fff6dc', 'opacity=".7"') + oval(-14, 10, 6, 5, '#fff6dc', 'opacity=".7"') + oval(-8, -62, 8, 6, '#8a6a30', 'opacity=".4"')));

/** The part that is cut off, by itself. */
const clipping = paint(80, 66, `<g ${volume}>${shape(free, down('#ffffff', '#fff3de'))}</g>`);
const neat = around(`<g ${volume}>${shape(short, pink)}</g>` + inside(short, shape('M-40 -60H40V-36Q0 -50 -40 -36Z', '#fff8ee')) + moon);
const grime = around(`<g ${relief({ depth: 2.5, light: '#c99a70 0.7', dark: '#2e1408 0.5' })}>` +
  `${shape('M-34 -36C-26 -54 -10 -50 0 -54C12 -58 24 -50 34 -36C24 -34 18 -42 8 -38C-2 -34 -12 -44 -20 -36C-26 -32 -30 -34 -34 -36Z', '#7a5238')}</g>` +
  oval(-18, -58, 5, 4, '#7a5238') + oval(14, -61, 4, 3.5, '#7a5238'));
const polished = around(`<g ${volume}>${shape(short, down('#ffd0cc', '#ffa9a8', '#f98e92'))}</g>` + inside(short, shape('M-40 -60H40V-36Q0 -50 -40 -36Z', '#ffffff')) +
  shine(0.95) + oval(17, 22, 5, 7, '#ffffff', 'opacity=".7"'), 1.6);

// ---- the set that is put on: long ovals, each with a picture of its own

const press = 'M-20 22C-24 0 -22 -26 0 -42C22 -26 24 0 20 22C16 34 -16 34 -20 22Z';
const white = (markup: string): string => `<g fill="#ffffff">${markup}</g>`;
const paw = white(`<ellipse cy="9" rx="9" ry="7.500"/>${many([[-10, -1], [-4, -8], [4, -8], [10, -1]], ([x, y]) => `<ellipse cx="${x}" cy="${y}" rx="3" ry="4"/>`)}`);
const heart = shape('M0 17C-14 7 -13 -7 -5 -8C-2 -8 0 -5 0 -3C0 -5 2 -8 5 -8C13 -7 14 7 0 17Z', '#ffffff');
const flower = many(range(5), (index) => `<ellipse cy="-8" rx="5" ry="7" fill="#ffffff" transform="translate(0 4) rotate(${index * 72})"/>`) + oval(0, 4, 4, 4, '#f7b733');
const motifs = [paw, shape(star(0, 3, 14), '#ffffff'), flower, heart, shape(star(0, 3, 12, { tips: 4, waist: 0.4 }), '#ffffff') + oval(9, -10, 2.5, 2.5, '#ffffff') + oval(-9, 15, 2, 2, '#ffffff')];
const hues = [['#ff9d8a', '#f2675c', '#d84a50'], ['#ffe08a', '#f7b733', '#e0921e'], ['#a9dc84', '#62b45a', '#3f9150'], ['#9fd8fb', '#4d9fe0', '#3079c4'], ['#d6b4f4', '#a678d8', '#7f52b8']] as const;

const pressOn = (index: number): Picture => paint(54, 88, `<g transform="translate(27 50)"><g ${relief({ depth: 3.5, light: '#ffffff 0.85', dark: '#4a1a3a 0.35' })}>` +
  `${shape(press, lit(...hues[index]!))}</g>${motifs[index]}${shape('M-15 -12C-12 -24 -6 -30 0 -34C-6 -24 -10 -16 -12 -6Z', '#ffffff', 'opacity=".75"')}</g>`);

/** Where one belongs: its outline, in the colour that the scene gives it. */
const mark = paint(54, 88, `<g transform="translate(27 50)">${shape(press, '#ffffff', 'opacity=".3"')}${stroke(press, 4, '#ffffff', 'stroke-dasharray="9 7"')}</g>`);

const box = paint(420, 190, `<g ${relief({ depth: 7, light: '#ffffff 0.7', dark: '#8a3a5e 0.35' })}>${bar(8, 14, 404, 162, 34, down('#ffc2cf', '#f78fa8'))}</g>` +
  bar(26, 32, 368, 126, 24, gradient(['#fff3ee', '#ffe3dc'])) + many(range(5), (index) => bar(42 + index * 70, 42, 56, 106, 24, '#e9a99f', 'opacity=".4"')) +
  oval(210, 172, 18, 9, '#f9c84a') + oval(206, 169, 7, 3, '#fff3b0'));

export const nailPictures: Pictures = {
  rawNail: raw, clipping, neatNail: neat, grime, polishedNail: polished, mark, nailBox: box,
  ...Object.fromEntries(range(5).map((index) => [`甲片${index + 1}`, pressOn(index)])),
};

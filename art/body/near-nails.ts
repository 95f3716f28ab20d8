import type { Picture } from '../picture';
import { down, inside, lit, paint, relief } from '../style';
import { bar, oval, shape, stroke } from '../shapes';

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
  oval(-19, -30, 4.5, 3.5, '#7a5238') + oval(-10, -26, 2.5, 2, '#7a5238'));
const gleams = shine(0.95) + oval(17, 22, 5, 7, '#ffffff', 'opacity=".7"');
const polished = around(`<g ${volume}>${shape(short, down('#ffd0cc', '#ffa9a8', '#f98e92'))}</g>` + inside(short, shape('M-40 -60H40V-36Q0 -50 -40 -36Z', '#ffffff')) + gleams, 1.6);
/** From the light to the dark. */
export const paintedNail = (...hues: string[]): Picture => around(`<g ${volume}>${shape(short, lit(...hues))}</g>` + gleams, 1.6);

export const nearNails = { rawNail: raw, clipping, neatNail: neat, grime, polishedNail: polished };

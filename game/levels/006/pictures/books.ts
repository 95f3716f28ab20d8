import type { Picture, Pictures } from '../../../../art/picture';
import { across, colour, inside, paint, relief, star } from '../../../../art/style';
import { bar, many, oval, shape, stroke } from '../../../../art/shapes';
import { books as sizes } from '../books';

type Hues = readonly [light: string, middle: string, dark: string];

const round = relief({ depth: 4, light: '#ffffff 0.6', dark: '#3a1a2e 0.35' });

/** The back of a book; `emblem` is drawn around (0, 0). */
function spine({ width, height }: { width: number; height: number }, hues: Hues, emblem: string, band = colour.goldLight): Picture {
  const back = `M4 10Q4 3 11 3H${width - 11}Q${width - 4} 3 ${width - 4} 10V${height - 10}Q${width - 4} ${height - 3} ${width - 11} ${height - 3}H11Q4 ${height - 3} 4 ${height - 10}Z`;
  const bands = many([16, 24, height - 28, height - 20], (y) => bar(0, y, width, 4, 0, band, 'opacity=".9"'));
  return paint(width, height, `<g ${round}>${shape(back, across(...hues))}</g>${inside(back, bands)}<g transform="translate(${width / 2} ${height * 0.42})">${emblem}</g>`);
}

const cream = '#fff6e2';
const paw = oval(0, 5, 9, 7.5, cream) + many([[-10, -4], [-4, -10], [4, -10], [10, -4]], ([x, y]) => oval(x!, y!, 3.4, 4.4, cream));
const heart = shape('M0 12C-14 2 -14 -10 -6 -10C-2 -10 0 -7 0 -5C0 -7 2 -10 6 -10C14 -10 14 2 0 12Z', cream);
const fish = shape('M-13 0C-8 -9 4 -9 9 0C4 9 -8 9 -13 0ZM6 0L15 -8V8Z', cream, 'transform="rotate(-90)"') + oval(0, 8, 1.6, 1.6, '#3a7a9a');
const moon = shape('M5 -12A12 12 0 1 0 12 5A10 10 0 0 1 5 -12Z', cream);
const drop = shape('M0 -13C8 -2 10 2 10 5A10 9 0 0 1 -10 5C-10 2 -8 -2 0 -13Z', cream);
const leaf = shape('M0 -14C12 -4 10 10 0 14C-10 10 -12 -4 0 -14Z', cream) + stroke('M0 -6V16', 2, '#5a9a4a');
const dots = many([-14, 0, 14], (y) => oval(0, y, 5, 5, cream));

/** Eight that stand side by side, each of its own height. */
export const books: Pictures = {
  book1: spine(sizes[0], ['#ff9d8c', '#ee5a5a', '#b8383f'], heart),
  book2: spine(sizes[1], ['#ffc58a', '#f58f3c', '#c9652a'], dots),
  book3: spine(sizes[2], ['#ffe58a', '#f5bb35', '#c98a1e'], shape(star(0, 0, 14), '#fffaf0'), '#fff6d8'),
  book4: spine(sizes[3], ['#a8e08c', '#5fb35a', '#37803f'], leaf),
  book5: spine(sizes[4], ['#93e4dc', '#3fb3b5', '#1f7a86'], paw),
  book6: spine(sizes[5], ['#9fd2ff', '#4b95e6', '#2c62b0'], fish),
  book7: spine(sizes[6], ['#c9b0ff', '#8b6ae0', '#5c3fb0'], moon),
  book8: spine(sizes[7], ['#ffb0d4', '#ea6aa4', '#b23f78'], drop),
};

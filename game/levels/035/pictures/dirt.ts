import type { Pictures } from '../../../../art/picture';
import { many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blob, down, gradient, inside, lit, paint, type Point } from '../../../../art/style';
import { dirtBeforeWashes, wetness } from '../../../gameform/carpet/pictures/dirt';
import { height, lines, opening, seen, width } from './view';

const clip = (markup: string): string => inside(opening, markup);
const inPool = paint(width, height, shape(opening, '#ffffff'));
/** The fish on the floor looks out of it. */
const spares = [[316, 272, 92, 58]] as const;
/** What grows where water has stood, and what the autumn has blown in. */
const dirt = dirtBeforeWashes(inPool, [0.1, 0.3, 0.56, 1],
  { kind: 'haze', colour: '#8f9a60', covers: 0.24 },
  { kind: 'moss', covers: 0.26, seed: 12, spares },
  { kind: 'mud', covers: 0.34, seed: 35, spares });

/** Water that stands as high as the mouth; deeper, its picture is drawn out from the horizon. */
const surface = (fill: string, more: string, density: number) =>
  paint(width, height, inside(opening, shape(opening, fill) + more +
    stroke(lines([seen(-1, 1), seen(1, 1)], [seen(-1, 1), seen(-1, 0)], [seen(1, 1), seen(1, 0)]), 9, '#ffffff', 'opacity=".55"')), density);

const scum = many(range(26), (index) => {
  const [x, y] = seen(Math.sin(index * 2.3) * 0.9, (index * 0.618) % 1);
  return oval(x, y, 16 + (index % 4) * 9, 5 + (index % 3) * 3, '#c9d79a', 'opacity=".5"');
});
const murk = surface(down('#6f8a4e 0.92', '#7d8f4f 0.86', '#8d9a58 0.8'), scum, 0.4);

/** Light that water gathers into a net: round meshes, no two alike. */
const COLUMNS = 13;
const ROWS = 10;
const net = many(range(COLUMNS * ROWS), (index) => {
  const [column, row] = [index % COLUMNS, Math.floor(index / COLUMNS)];
  const roll = (seed: number): number => Math.abs(Math.sin(index * 12.9898 + seed * 78.233) * 43758.5453) % 1;
  const middle = [((column + 0.5 + (row % 2) * 0.5 + roll(1) * 0.3) / COLUMNS) * 2 - 1, (row + 0.4 + roll(2) * 0.3) / ROWS] as const;
  const mesh = range(7).map((corner): Point => {
    const [turn, reach] = [(corner / 7) * Math.PI * 2, 0.46 + roll(corner + 3) * 0.16];
    return seen(middle[0] + (Math.cos(turn) * reach * 2.1) / COLUMNS, middle[1] + (Math.sin(turn) * reach * 1.05) / ROWS);
  });
  return stroke(blob(mesh), 2.2 + (ROWS - row) * 0.22, '#ffffff', 'opacity=".5"');
});
const clear = surface(gradient(['#1fa8e0 0.5', '#38c3ea 0.13', '#6fdcf5 0.05'], { to: [0.1, 1], at: [0, 0.45, 1] }), '', 0.4);
const glitter = paint(width, height, clip(net), 0.6);

/** Where a thing floats. */
const ripple = paint(150, 60, `${oval(75, 30, 70, 25, lit('#eaf3d0 0.15', '#eaf3d0 0.5'))}<ellipse cx="75" cy="30" rx="66" ry="22" fill="none" stroke="#f4fadf" stroke-width="4" opacity=".75"/>`, 1);

export const dirtPictures: Pictures = { ...dirt, wet: wetness(inPool), murk, clear, glitter, ripple };

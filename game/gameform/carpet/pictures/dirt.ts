import { grades, type Dirt } from '../../../../art/dirt';
import { place, silhouette, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, stroke } from '../../../../art/shapes';
import { down, glow, gradient, paint, relief, through } from '../../../../art/style';

/**
 * What lies on a carpet before each wash: "dirt1" is all that is left before the last one. `left` says how much, from
 * the lowest layer up.
 */
export const dirtBeforeWashes = (carpet: Picture, left: readonly number[], ...dirt: readonly Dirt[]): Pictures =>
  Object.fromEntries(grades(carpet, left, ...dirt).map((picture, index) => [`dirt${index + 1}`, picture]));

/** The water on it. */
export function wetness(carpet: Picture): Picture {
  const { width, height } = carpet;
  const drop = (index: number): string => {
    const size = 5 + (index % 3) * 3;
    const at = [Math.round((index * 0.754878 * width) % width), Math.round((index * 0.56984 * height) % height)] as const;
    return oval(...at, size, size * 0.8, gradient(['#ffffff 0.9', '#bfe6fa 0.35', '#ffffff 0.7'], { to: [0.7, 1] }));
  };
  const sheen = bar(0, 0, width, height, 0, '#7cc9ee', 'opacity=".2"') + many(range(46), drop);
  return paint(width, height, through(place(silhouette(carpet, '#ffffff', 1), 0, 0), sheen), 0.8);
}

/** What runs out of it. */
export const pool = paint(640, 600, oval(320, 300, 310, 290, glow('#9a6a44 0.8', '#a97a52 0.6', '#b98a62 0.25', '#b98a62 0')), 0.4);

/** A shallow tub on the floor, seen from above. */
export const basin = paint(720, 640,
  `<g ${relief({ depth: 8, dark: '#1f6f9a 0.35' })}>${bar(6, 6, 708, 622, 90, down('#f4fcff', '#cfeaf7', '#a9d5ea'))}</g>` +
    `${bar(40, 38, 640, 556, 66, gradient(['#8fd0ee', '#b9e4f6', '#9bd6f0'], { to: [0.5, 1] }))}` +
    many(range(9), (row) => stroke(`M${70 + (row % 2) * 18} ${90 + row * 56}Q360 ${70 + row * 56} ${650 - (row % 2) * 18} ${90 + row * 56}`, 5, '#ffffff', 'opacity=".28"')), 1);

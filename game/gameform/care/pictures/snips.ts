import type { Picture, Pictures } from '../../../../art/picture';
import { paint, relief } from '../../../../art/style';
import { bar, many, shape } from '../../../../art/shapes';

const lock = (d: string, hue: string): Picture => paint(44, 44, `<g ${relief({ depth: 2, light: '#ffffff 0.35', dark: '#2b1008 0.4' })}>${shape(d, hue)}</g>`);
const crumbs = (hue: string, ...places: readonly (readonly [number, number, number])[]): Picture =>
  paint(40, 40, many(places, ([x, y, turn]) => `<g transform="rotate(${turn} ${x} ${y})">${bar(x - 7, y - 2, 14, 4, 2, hue)}</g>`));

/** Locks of long hair, and crumbs of short one. */
export const snipPictures = (hue: string, crumb = hue): Pictures => ({
  'texture/碎胡子1': lock('M4 8C16 2 34 8 38 24C40 32 36 38 30 42C32 28 22 20 4 8Z', hue),
  'texture/碎胡子2': lock('M40 6C26 4 10 12 8 26C6 34 10 40 16 42C14 28 24 18 40 6Z', hue),
  'texture/碎胡子3': lock('M8 6C22 12 26 22 24 40C32 34 38 24 34 12C28 4 16 2 8 6Z', hue),
  'texture/碎胡子4': crumbs(crumb, [12, 10, 20], [28, 18, -40], [16, 30, 70]),
  'texture/碎胡子5': crumbs(crumb, [10, 22, -20], [26, 10, 50], [30, 30, 10]),
  'texture/碎胡子6': crumbs(crumb, [20, 8, 80], [10, 28, 30], [30, 26, -60]),
});

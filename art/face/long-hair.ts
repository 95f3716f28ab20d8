import { both, many, oval, shape, stroke } from '../shapes';
import { lit, relief, type Point } from '../style';
import { combed, lock, type HairColour, type Way } from './strands';

/* Long hair with a parting in the middle, before and after somebody has combed it. It covers `hairFront`. */

export const opposite = (way: Way): Way => way.map(([x, y]): Point => [-x, y]);
const side: Way = [[0, -252], [-94, -234], [-176, -176], [-230, -90], [-248, 10], [-258, 130], [-270, 236], [-250, 360]];
/** Along the forehead and the cheek, and over the neck. */
const inner: Way = [[0, -204], [-76, -172], [-144, -118], [-188, -40], [-196, 50], [-132, 156], [-54, 236], [-80, 366]];
const middle: Way = side.map(([, y], index): Point => [0, y + index * 2]);

export const parted = (colour: HairColour): string => both(combed([side, inner], colour, { strands: 8, shine: [0.2, 0.42] }));
/** Brushed back over the shoulders: one slender lock hangs down before each. */
export const sleek = (colour: HairColour): string => both(combed([
  [[0, -252], [-94, -234], [-176, -176], [-230, -90], [-246, 10], [-250, 130], [-246, 250], [-206, 390]],
  [[0, -204], [-76, -172], [-144, -118], [-188, -40], [-202, 50], [-192, 150], [-180, 260], [-198, 388]]], colour, { strands: 7, shine: [0.2, 0.42] }));
/** Seen from the back. */
export const fromBehind = (colour: HairColour): string => combed([side, middle, opposite(side)], colour, { strands: 17, shine: [0.2, 0.42] });

/** A lock from the parting: so far down the side it hangs, and there it turns away from the head. */
const strayLock = (colour: HairColour, reach: number, inwards: number): string => {
  const way = side.slice(0, reach).map(([x, y], index): Point => [x * (1 - inwards) + (index % 2 ? 9 : -7), y + 14]);
  const [x, y] = way.at(-1)!;
  return lock([...way, [x - 8, y + 54], [x - 26, y + 78]], [24, 66, 84, 78, 40], colour, 6);
};
const layers = (colour: HairColour): string => both(many([[8, 0.06], [7, 0.2], [7, 0], [6, 0.1], [5, 0], [4, 0.04]] as const, ([reach, inwards]) => strayLock(colour, reach,
  inwards)));
/** They fall into the forehead. */
const loose = (colour: HairColour): string => lock([[6, -236], [-40, -196], [-62, -146], [-44, -106]], [20, 34, 30, 14], colour, 4) +
  lock([[-4, -236], [54, -200], [92, -150], [84, -104]], [20, 36, 32, 14], colour, 4);
/** A ball that no comb gets through, with ends that stand off. */
const knotOf = ([light, middle, dark, shine]: HairColour) => ([x, y]: Point): string => `<g transform="translate(${x} ${y}) rotate(${(x * 7 + y) % 50})">` +
  stroke('M-24 6q-18 4 -24 -8M22 -10q16 -10 24 2M14 16q10 14 24 10M-12 -18q-8 -14 -22 -12', 4, middle) +
  `<g ${relief({ depth: 4, light: `${shine} 0.8`, dark: `${dark} 0.7` })}>${oval(0, 0, 32, 25, lit(light, middle, dark))}</g>` +
  stroke('M-24 -8C-8 -22 14 -18 24 -2M-26 6C-8 -6 10 -6 26 8M-16 18C-16 2 -2 -10 6 -22M8 21C16 8 14 -8 -2 -20', 3.5, dark, 'opacity=".6"') +
  `${stroke('M-20 0C-6 -12 8 -12 20 -6M-10 12C0 2 12 4 18 10', 3, shine, 'opacity=".75"')}</g>`;
const knots = (colour: HairColour): string => both(many([[-208, -90], [-222, 90], [-176, 240], [-196, 350]], knotOf(colour)));
const leaf = `<g transform="translate(128 -206) rotate(30)">${shape('M0 0C10 -20 34 -22 46 -8C34 10 12 12 0 0Z', '#7fbf6a')}${stroke('M0 0L38 -8', 3, '#4f8f4a')}</g>`;

/** Nobody has combed it for weeks, and something green lives in it, unless told. */
export const tangled = (colour: HairColour, { fringe = true, lived = true } = {}): string =>
  parted(colour) + layers(colour) + (fringe ? loose(colour) : '') + knots(colour) + (lived ? leaf : '');
export const tangledBehind = (colour: HairColour, { lived = true } = {}): string =>
  layers(colour) + fromBehind(colour) + both(strayLock(colour, 6, 0.4) + strayLock(colour, 5, 0.2)) + knots(colour) + (lived ? leaf : '');

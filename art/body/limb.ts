import { blur, glow, relief, tube, type Point } from '../style';
import { many, oval, shape, stroke } from '../shapes';
import { skinOf, type Look } from '../face/look';
import type { NailPlace } from './places';

/** A finger or toe: from its root to the middle of its round tip. */
export interface Digit {
  from: Point;
  to: Point;
  radius: number;
}

/** Path data with a waist between the joints. */
export function digitPath({ from: [ax, ay], to: [bx, by], radius }: Digit): string {
  const length = Math.hypot(bx - ax, by - ay);
  const [ux, uy] = [(bx - ax) / length, (by - ay) / length];
  const at = (along: number, aside: number): string => `${(ax + ux * length * along + uy * aside * radius).toFixed(1)} ${(ay + uy * length * along - ux * aside * radius).toFixed(1)}`;
  return `M${at(0, 1.14)}C${at(0.25, 1.1)} ${at(0.32, 0.97)} ${at(0.5, 1.02)}C${at(0.68, 1.07)} ${at(0.8, 0.95)} ${at(1, 0.93)}` +
    `A${(radius * 0.93).toFixed(1)} ${(radius * 1.02).toFixed(1)} ${((Math.atan2(ux, -uy) * 180) / Math.PI).toFixed(0)} 0 1 ${at(1, -0.93)}` +
    `C${at(0.8, -0.95)} ${at(0.68, -1.07)} ${at(0.5, -1.02)}C${at(0.32, -0.97)} ${at(0.25, -1.1)} ${at(0, -1.14)}Z`;
}

const nailShape = 'M-15 10C-17 -8 -12 -21 0 -21C12 -21 17 -8 15 10C14 20 -14 20 -15 10Z';

/** Around its middle, its tip upwards, 30 units wide: for nails that are cut, painted or put on. */
export const nail = (look: Look): string => {
  const { lips, line } = skinOf(look);
  return `<g ${relief({ depth: 3, light: '#ffffff 0.6', dark: `${line} 0.35` })}>${shape(nailShape, '#ffd2c8')}${shape(nailShape, lips, 'opacity=".28"')}</g>` +
    shape('M-12.500 -13C-8 -21 8 -21 12.500 -13Q0 -17 -12.500 -13Z', '#fffaf4', 'opacity=".95"') + oval(-6, -1, 2.6, 8, '#ffffff', 'opacity=".6"');
};

/** On a picture of that size. */
export const nails = (look: Look, places: readonly NailPlace[], [width, height]: Point): string =>
  many(places, ({ at: [x, y], size, angle }) => `<g transform="translate(${width / 2 + x} ${height / 2 - y}) rotate(${-angle}) scale(${size})">${nail(look)}</g>`);

/** Creases over a joint. */
export const creases = (look: Look, { from, to, radius }: Digit, share: number): string => {
  const turn = (Math.atan2(to[0] - from[0], from[1] - to[1]) * 180) / Math.PI;
  const [x, y] = [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
  const half = radius * 0.42;
  return `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${turn.toFixed(0)})">` +
    `${stroke(`M${-half} 4Q0 -5 ${half} 4M${-half * 0.7} 13Q0 5 ${half * 0.7} 13`, 3.5, skinOf(look).line, 'opacity=".32"')}</g>`;
};

export const softSpot = (x: number, y: number, rx: number, ry: number, hue: string, strength: number, more = ''): string =>
  oval(x, y, rx, ry, glow(`${hue} ${strength}`, `${hue} ${(strength * 0.5).toFixed(2)}`, `${hue} 0`), more);

/** Where two fingers meet: a shade that runs out towards the back of the hand. */
export const web = (look: Look, ...points: readonly Point[]): string =>
  `<g ${blur(2)}>${shape(tube(points, 9, 7, 1), skinOf(look).line, 'opacity=".42"')}</g>`;

/** A soft fold of skin. */
export const fold = (look: Look, d: string, width: number, strength = 0.4): string => `<g ${blur(width * 0.35)}>${stroke(d, width, skinOf(look).line, `opacity="${strength}"`)}</g>`;

import { place, silhouette, type Picture } from '../picture';
import { paint, through } from '../style';
import { kinds } from './kinds';
import { Lay } from './lay';
import type { Spare } from './landscape';

export interface Dirt {
  kind: keyof typeof kinds;
  colour?: string;
  /** Another number gives another pattern. */
  seed?: number;
  /** Part of the picture under it. One has to see what is to be saved: never more than `MOST`. */
  covers?: number;
  /** The face, the bow, the pattern: ovals that stay free, as [x, y, half width, half height]. */
  spares?: readonly Spare[];
  /** Of its patches: 1 suits a thing of 500 units. */
  size?: number;
}

const MOST = 0.6;
const USUAL = 0.5;

/** Markup for a box of this size, for drawings that clip it themselves. The first kind lies lowest. */
export const dirtFor = ([width, height]: readonly [number, number], ...dirt: readonly Dirt[]): string =>
  dirt.map(({ kind, colour, seed = 1, covers = USUAL, spares = [], size = 1 }) => {
    const { draw, colour: usual, ...looks } = kinds[kind];
    return draw(new Lay(width, height, size, looks, { seed, covers: Math.min(covers, MOST), spares }), colour ?? usual);
  }).join('');

/** Dirt for a thing, in a picture of its own that lies on the thing and nowhere else. */
export function over(thing: Picture, ...dirt: readonly Dirt[]): Picture {
  const { width, height } = thing;
  return paint(width, height, through(place(silhouette(thing, '#ffffff', 1), 0, 0), dirtFor([width, height], ...dirt)), 0.7);
}

/** The same dirt after each wash: so much of it is `left`, and nothing lies where there was none before. */
export const grades = (thing: Picture, left: readonly number[], ...dirt: readonly Dirt[]): Picture[] =>
  left.map((part) => over(thing, ...dirt.map((one) => ({ ...one, covers: (one.covers ?? USUAL) * part }))));

import { dice } from './dice';

/*
 * The plain pieces of a drawing. `more` takes further attributes: an opacity, a transform, or what `relief` and the like
 * of style.ts return.
 */
export const shape = (d: string, fill: string, more = ''): string => `<path d="${d}" fill="${fill}"${more && ` ${more}`}/>`;

export const stroke = (d: string, width: number, hue: string, more = ''): string =>
  `<path d="${d}" fill="none" stroke="${hue}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${more && ` ${more}`}/>`;

export const oval = (x: number, y: number, halfWidth: number, halfHeight: number, fill: string, more = ''): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${halfWidth}" ry="${halfHeight}" fill="${fill}"${more && ` ${more}`}/>`;

/** A rectangle with round corners. */
export const bar = (x: number, y: number, width: number, height: number, radius: number, fill: string, more = ''): string =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"${more && ` ${more}`}/>`;

/** Once more, mirrored at x = 0. */
export const both = (markup: string): string => `${markup}<g transform="scale(-1 1)">${markup}</g>`;

/** The same thing at several places. */
export const many = <Place>(places: readonly Place[], draw: (place: Place, index: number) => string): string => places.map(draw).join('');

export const range = (count: number): number[] => Array.from({ length: count }, (_, index) => index);

/** So many places in a square of 1, spread evenly, in no order and never in rows. */
export const scattered = (count: number): (readonly [x: number, y: number])[] => {
  const roll = dice(count);
  const apart = 0.45 / Math.sqrt(count);
  const places = range(count).map((index) => [(0.5 + index * 0.7548777 + roll(0, apart)) % 1, (0.5 + index * 0.5698403 + roll(0, apart)) % 1] as const);
  return places.map((place) => ({ place, turn: roll() })).sort((one, other) => one.turn - other.turn).map(({ place }) => place);
};

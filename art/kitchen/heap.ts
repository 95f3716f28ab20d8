import type { Picture } from '../picture';
import { paint, relief, type Point } from '../style';
import { many, range } from '../shapes';

/** One piece of a food, drawn around its place. */
export type Bit = (at: Point, index: number) => string;

/** Bits of one food, heaped in an ellipse: on its plate, and later in the pot. */
export const heap = (width: number, height: number, count: number, bit: Bit, density = 1.3): Picture => {
  const places = range(count).map((index): Point => {
    const [turn, far] = [index * 2.39996, Math.sqrt((index + 0.5) / count)];
    return [width / 2 + Math.cos(turn) * far * (width / 2 - 22), height / 2 + Math.sin(turn) * far * (height / 2 - 18)];
  });
  return paint(width, height, many(places.sort((a, b) => a[1] - b[1]), bit), density);
};

/** A bit that lies some way round, with light on it. */
export const turned = ([x, y]: Point, degrees: number, markup: string): string =>
  `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${degrees})" ${relief({ depth: 2.5, light: '#ffffff 0.6', dark: '#7a3a10 0.4' })}>${markup}</g>`;

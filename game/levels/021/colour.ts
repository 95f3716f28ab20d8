import { random } from '../../../engine';

/** Red, green and blue, 0 to 255. */
export type Colour = readonly [red: number, green: number, blue: number];

const HIGHEST = 255;

export function anyColour(): Colour {
  const channel = (): number => Math.floor(random() * HIGHEST);
  return [channel(), channel(), channel()];
}

/** The same with its strongest channel changed, towards the middle. */
export function besides(colour: Colour, difference: number): Colour {
  const strongest = colour.indexOf(Math.max(...colour));
  const change = colour[strongest]! > HIGHEST / 2 ? -difference : difference;
  const [red, green, blue] = colour.map((value, channel) => (channel === strongest ? value + change : value));
  return [red!, green!, blue!];
}

export const tintOf = ([red, green, blue]: Colour): number => (red << 16) | (green << 8) | blue;

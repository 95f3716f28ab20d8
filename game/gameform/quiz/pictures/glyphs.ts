import type { Picture, Pictures } from '../../../../art/picture';
import { stroke } from '../../../../art/shapes';
import { paint } from '../../../../art/style';
import { drawn } from '../../recognizer/curve';
import { neatDigits } from '../neat-digits';

/* Digits and signs as a pen writes them. They are white: a scene gives them their ink. */

const BRUSH = 13;
const HEIGHT = 124;
const WIDTH = 88;
const room = (HEIGHT - 100) / 2;

const digit = (path: string): Picture => {
  const lines = drawn(path).map((points) => points.map(({ x, y }) => `${(x + 8).toFixed(1)} ${(HEIGHT - room - y).toFixed(1)}`));
  return paint(WIDTH, HEIGHT, lines.map((points) => stroke(`M${points.join('L')}`, BRUSH, '#ffffff')).join(''));
};
const sign = (path: string): Picture => paint(72, HEIGHT, stroke(path, BRUSH, '#ffffff'));

export const glyphs: Pictures = {
  ...Object.fromEntries(Object.entries(neatDigits).map(([name, [path]]) => [`pen-${name}`, digit(path!)])),
  'sign-minus': sign('M12 62H60'),
  'sign-plus': sign('M12 62H60M36 38V86'),
  'sign-times': sign('M17 43L55 81M55 43L17 81'),
  'sign-equals': sign('M12 50H60M12 75H60'),
  /** A teacher's. */
  tick: paint(104, 92, stroke('M12 52C22 56 30 66 36 78C46 50 66 26 94 12', 13, '#ee4b4b')),
};

import type { Pictures } from './picture';
import { colour, paint, relief, softShadow } from './style';

/** Each sign as the path of a round brush in a box 56 units high. Digits share a width, so that a countdown does not dance. */
const digitWidth = 38;
const strokes: Record<string, [path: string, width?: number]> = {
  0: ['M19 10.5C25.5 10.5 28.5 18 28.5 28S25.5 45.5 19 45.5S9.5 38 9.5 28S12.5 10.5 19 10.5Z'],
  1: ['M12 17L20.5 10.5V45.5'],
  2: ['M10 19C10 7.5 28 7.5 28 19.500C28 28 17 35 10.5 45H28.5'],
  3: ['M10.5 14.500C14.5 8 27 9.5 27 18.500C27 25 21 26.5 16.5 26.500C22 26.5 28.5 29 28.5 36C28.5 47 13 48 9.5 40.5'],
  4: ['M21 10.5L9.5 34.500H29M24.5 25.500V45.5'],
  5: ['M26.5 10.500H13L11.5 26C16 22 28.5 22.5 28.5 34C28.5 47 13 48 9.5 40.5'],
  6: ['M24.5 10.5C15 15 9.5 24 9.5 34C9.5 49 28.5 49 28.5 34.500C28.5 22 13 22 10 32'],
  7: ['M10 11H28C21 22 17.5 33 16.5 45.5'],
  8: ['M19 26.500C8.5 26.5 8.5 10.5 19 10.5S29.5 26.5 19 26.500C6.5 26.5 6.5 45.5 19 45.500S31.5 26.5 19 26.500Z'],
  9: ['M13.5 45.500C23 41 28.5 32 28.5 22C28.5 7 9.5 7 9.5 21.500C9.5 34 25 34 28 24'],
  colon: ['M12 20V20.100M12 37V37.1', 24],
  minus: ['M12 28H24', 36],
  slash: ['M21 11L10 45', 31],
  times: ['M11 20L27 37M27 20L11 37'],
};

/** Which picture draws which character of a picture text; a colon is written as "a". */
export const digitOf: Record<string, string> = {
  ...Object.fromEntries([...'0123456789'].map((digit) => [digit, `digit-${digit}`])),
  a: 'digit-colon',
  '-': 'digit-minus',
  '/': 'digit-slash',
  X: 'digit-times',
};

const brush = (path: string, hue: string, width: number): string => `<path d="${path}" fill="none" stroke="${hue}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

function glyph(path: string, width: number) {
  const box = `<path d="M0 0H${width}V56H0Z" fill="none"/>`;
  const rim = `<g ${softShadow({ y: 1.5, soft: 1, opacity: 0.3 })}>${box}${brush(path, colour.cream, 16)}</g>`;
  return paint(width, 56, `${rim}<g ${relief({ depth: 1.5, light: '#ffd9a8 0.5', dark: '#3a1608 0.4' })}>${box}${brush(path, '#84492a', 9)}</g>`);
}

export const digits: Pictures = Object.fromEntries(Object.entries(strokes).map(([name, [path, width = digitWidth]]) => [`digit-${name}`, glyph(path, width)]));

import { blob, down, paint, relief, type Point } from './style';
import { oval, shape } from './shapes';

const puff: Point[] = [[46, 66], [110, 30], [190, 22], [280, 30], [350, 62], [372, 112], [340, 164], [262, 184], [186, 180], [108, 186], [44, 158], [18, 112]];

/** Comes out of somebody who feels better now. It has room for a word, and came from below, on the left. */
export const sigh = paint(390, 210, `<g ${relief({ depth: 8, light: '#ffffff 1', dark: '#e08a9a 0.35' })}>${shape(blob(puff), down('#ffffff', '#fff0f2', '#ffdfe4'))}</g>` +
  `${oval(32, 176, 14, 13, '#ffe6ea')}${oval(9, 196, 8, 8, '#ffe6ea')}`);

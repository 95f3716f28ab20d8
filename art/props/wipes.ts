import type { Pictures } from '../picture';
import { bar, shape, stroke } from '../shapes';
import { down, paint, relief } from '../style';

/** A packet of wet wipes, and the one that goes with the finger. */
export const wipes: Pictures = {
  wipes: paint(150, 120, `<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#2a5a8a 0.4' })}>${bar(6, 26, 138, 88, 18, down('#bfe6fb', '#6fb4f0'))}` +
    `${bar(34, 16, 82, 44, 14, '#ffffff')}</g>${shape('M75 74C84 86 90 92 90 98A15 15 0 0 1 60 98C60 92 66 86 75 74Z', '#ffffff')}`, 1.3),
  pad: paint(84, 76, `<g ${relief({ depth: 3, light: '#ffffff 1', dark: '#7a8ab0 0.4' })}>${shape('M10 16L40 8L74 14L78 44L70 66L38 70L8 62L6 36Z', down('#ffffff', '#e2ecf7'))}</g>` +
    `${stroke('M20 30Q40 24 62 30M20 46Q42 40 64 48', 3, '#b9cbe2')}`, 1.3),
};

import type { Pictures } from '../../../../../art/picture';
import { gradient, lit, paint, relief } from '../../../../../art/style';
import { oval, shape } from '../../../../../art/shapes';
import { art } from '../../../../../art/props';

const bead = (fill: string, rim: string): string =>
  `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: rim })}>` +
  `${shape('M30 8C44 6 54 18 53 32C52 46 42 54 29 54C16 54 6 45 7 31C8 18 17 9 30 8Z', fill)}</g>${oval(21, 21, 7, 5, '#fff', 'transform="rotate(-30 21 21)"')}`;

/** What is put onto the face. */
export const dropPictures: Pictures = {
  essenceDrop: paint(60, 62, bead(gradient(['#fff0c2 0.9', '#ffc75e 0.85', '#f7a034 0.9'], { to: [0.7, 1] }), '#b4601a 0.5')),
  foundationDrop: paint(60, 62, bead(lit('#fffaf2', '#fbe3cc', '#dc9a70'), '#8a4420 0.7')),
  eyeMask: art('eyePatch', 1.1),
  earring: art('earring', 0.7),
};

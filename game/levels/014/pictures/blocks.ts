import type { Picture, Pictures } from '../../../../art/picture';
import { down, gloss, gradient, paint, relief } from '../../../../art/style';
import { bar, both, oval, shape, stroke } from '../../../../art/shapes';
import { HEIGHT, WIDTHS } from '../tower';

const wood = gradient(['#ffe6bd', '#f3c48c', '#dc9f64'], { to: [0.8, 1] });

/** Wood all around, and a painted front. */
const block = (width: number, light: string, dark: string): Picture =>
  paint(width, HEIGHT,
    `<g ${relief({ depth: 4 })}>${bar(1, 1, width - 2, HEIGHT - 2, 17, wood)}</g><g ${relief({ depth: 2, light: '#ffffff 0.5', dark: '#7a3b1e 0.35' })}>` +
    `${bar(10, 10, width - 20, HEIGHT - 20, 13, gradient([light, dark], { to: [0.7, 1] }))}</g>${gloss(24, 20, 8, 3.5, { turn: -20, opacity: 0.7 })}`);

const ink = '#5a2e18';
const cheeks = both(oval(26, 9, 7, 4.500, '#ff8f80', 'opacity=".65"'));
const face = (eyes: string, mouth: string, more = cheeks): Picture => paint(76, 50, `<g transform="translate(38 24)">${more}${eyes}${mouth}</g>`);
const smile = stroke('M-6 6Q-3 11 0 7Q3 11 6 6', 3.5, ink);

export const faces: Pictures = {
  'face-asleep': face(both(stroke('M10 -1Q16 4 22 -1', 4, ink)), oval(0, 9, 3.5, 2.500, ink)),
  'face-awake': face(both(oval(16, -2, 5, 6.5, ink) + oval(14.5, -4.500, 1.8, 2.2, '#fff')), smile),
  'face-scared': face(both(oval(16, -4, 10, 12, '#fff') + oval(16, -3, 4, 5, ink) + stroke('M8 -20Q15 -23 22 -18', 3, ink)), shape('M-8 13C-8 5 8 5 8 13C8 21 -8 21 -8 13Z', ink), ''),
  'face-glad': face(both(stroke('M9 1Q16 -10 23 1', 4.5, ink)), shape('M-9 5H9C9 17 -9 17 -9 5Z', ink) + oval(0, 12, 4.500, 2.800, '#ff8f80')),
  'face-dizzy': face(both(stroke('M10 -8L22 4M22 -8L10 4', 4, ink)), stroke('M-9 11Q-4.500 6 0 11T9 11', 3.5, ink)),
};

export const blocks: Pictures = {
  cubeCoral: block(WIDTHS[1], '#ffb59c', '#f2746a'),
  cubeYellow: block(WIDTHS[1], '#ffe98f', '#f7bd3c'),
  cubeTeal: block(WIDTHS[1], '#a5ebe2', '#4cbcbb'),
  brickBlue: block(WIDTHS[2], '#bfe2ff', '#6fa9ee'),
  brickGreen: block(WIDTHS[2], '#d0f0b8', '#86c878'),
  brickLilac: block(WIDTHS[2], '#dccfff', '#a28ae0'),
};

const foot = paint(560, 52,
  `<g ${relief({ depth: 5 })}>${bar(4, 4, 552, 34, 17, down('#fff7ea', '#f3dcc2'))}</g><g ${relief({ depth: 3 })}>${bar(60, 34, 70, 16, 8, '#d9955f')}${bar(430, 34, 70, 16, 8, '#d9955f')}</g>`);
export const stand: Pictures = { foot };

import { cats } from '../../../../art/cat';
import { emoji, place, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape } from '../../../../art/shapes';
import { colour, down, gloss, gradient, lit, paint, relief, softShadow } from '../../../../art/style';

const solid = relief({ depth: 5, light: '#ffffff 0.7', dark: '#4a1a2e 0.3' });
const fine = relief({ depth: 2.5 });

/** A strip of a roller shutter; stretch it to any width. */
const shutter = paint(64, 390, many(range(10), (index) => bar(0, index * 39, 64, 39, 0, down('#ffd9c4', '#f9b79c', '#e9967c')) + bar(0, index * 39 + 35, 64, 4, 0, '#b4604a', 'opacity=".35"')), 0.8);

/** Striped cloth over the door, one stripe of each colour. */
const awning = paint(160, 128, `<g ${softShadow({ y: 6, soft: 5 })}>` +
  `${many([0, 80], (x) => shape(`M${x} 0H${x + 80}V84A40 34 0 0 1 ${x} 84Z`, x ? down('#fffdf6', '#ffe9d0') : down('#f47a68', '#e2574f')))}</g>`, 1);

const sign = paint(620, 210,
  `<g ${softShadow({ y: 8, soft: 7 })}><g ${solid}>${bar(14, 30, 592, 156, 60, gradient(['#ffe2b0', '#f2b978', '#d98f52'], { to: [0.3, 1] }))}</g></g>` +
    `${bar(32, 46, 556, 122, 46, down('#fffdf6', '#fff1dc'))}` +
    `${place(cats['cat-happy']!, 10, 22, 0.48)}`, 1.2);

const printer = paint(360, 200, `<g ${softShadow({ y: 8, soft: 7 })}><g ${solid}>` +
  `${shape('M50 20H310Q334 20 338 44L352 164Q354 190 328 190H32Q6 190 8 164L22 44Q26 20 50 20Z', gradient(['#fffdf8', '#f2e2d6', '#d5baa8'], { to: [0.3, 1] }))}</g></g>` +
  `${bar(48, 30, 264, 16, 8, '#6b4a3e')}<g ${fine}>${bar(64, 100, 130, 56, 16, down('#9fe0d8', '#5cb8b4'))}${oval(250, 128, 22, 22, lit('#ffb59c', colour.coral, colour.coralDark))}` +
    `${oval(302, 128, 13, 13, lit('#fff0a0', colour.gold))}</g>${gloss(88, 114, 14, 5, { turn: 0 })}`, 1.1);

const ticket = paint(250, 240, `<g ${softShadow({ y: 3, soft: 4 })}>${shape(`M0 8${range(12).map(() => 'l10.4 -8l10.4 8').join('')}V240H0Z`, down('#ffffff', '#fff6e8'))}</g>` +
  `${place(emoji('bubble-tea', 50), 100, 50)}`, 1.1);
const counter = paint(64, 120, `${bar(0, 0, 64, 120, 0, down('#f2c794', '#d99a68'))}${bar(0, 0, 64, 8, 0, '#ffe9c8')}`, 0.8);

export const front: Pictures = { shutter, awning, sign, printer, ticket, counter };

import { resize, type Picture, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { bar, many, oval, shape, stroke } from '../../../../art/shapes';
import { down, gloss, gradient, inside, lit, paint, relief } from '../../../../art/style';

const pad = paint(150, 150, `<g ${relief({ depth: 6 })}>${oval(75, 75, 66, 64, lit('#ffffff', '#f4fbff', '#cfe6f4'))}</g>` +
  `<circle cx="75" cy="75" r="52" fill="none" stroke="#a9cfe6" stroke-width="4" stroke-dasharray="8 8"/>` +
  shape('M75 40C88 60 96 70 96 83A21 21 0 0 1 54 83C54 70 62 60 75 40Z', gradient(['#9fdcff', '#3f9fe0'], { to: [0.6, 1] })) + gloss(66, 82, 5, 10));

/** A square of sticky paper, a corner bent up for the finger. Fluff clings to it, and more with each press. */
const clinging = (places: readonly (readonly number[])[]): string => many(places, ([x, y, turn, colour = 0]) =>
  `<path d="M-12 0q6 -12 12 0t12 0" transform="translate(${x} ${y}) rotate(${turn})" fill="none" stroke="${['#ffffff', '#ffb9c6', '#9fd2ef'][colour]!}" stroke-width="5" stroke-linecap="round"/>`);
const fluff = (...places: number[][]): Picture => resize(paint(150, 150, clinging(places)), 0.9);
const sticker = paint(150, 150, `<g ${relief({ depth: 4 })}>${shape('M18 10H104L140 46V128Q140 140 128 140H18Q8 140 8 130V20Q8 10 18 10Z', down('#ffe98a', '#ffd05a'))}</g>` +
  `${shape('M104 10L140 46H114Q104 46 104 36Z', '#fff7cf')}${clinging([[58, 76, 20]])}`);
const gathered = {
  fluff1: fluff([34, 40, -20], [104, 104, 10, 1], [40, 112, 60]),
  fluff2: fluff([80, 34, 70, 2], [74, 122, -15], [114, 70, 40], [30, 78, -60, 1]),
  fluff3: fluff([86, 92, -50, 2], [56, 54, 100], [116, 124, 30], [92, 60, 5, 1], [50, 96, 15, 2]),
};

const roll = paint(190, 120, `<g ${relief({ depth: 5 })}>${shape('M24 20H166Q184 20 184 60Q184 100 166 100H24Z', down('#f2fbff', '#bfe4fa', '#8fc6ec'))}` +
  `${oval(24, 60, 18, 40, down('#ffffff', '#cfe9fb'))}</g>` +
  `<ellipse cx="24" cy="60" rx="9" ry="22" fill="none" stroke="#7fb4dc" stroke-width="4"/>${stroke('M60 32H160', 7, '#ffffff', 'opacity=".8"')}${bar(96, 42, 40, 36, 8, '#ff8f7c')}`);

const card = paint(180, 130, `<g ${relief({ depth: 5 })}>${inside('M10 26Q10 10 26 10H154Q170 10 170 26V112L160 120H20L10 112Z',
  `<rect width="180" height="130" fill="${gradient(['#ffe27a', '#f7b733', '#ea9a2e'], { to: [1, 1] })}"/>`)}</g>${bar(14, 106, 152, 14, 5, '#fff7ea')}` +
  `${oval(90, 56, 17, 14, '#fff7ea')}${many([[-20, -16], [-7, -26], [8, -26], [21, -15]], ([x, y]) => oval(90 + x!, 56 + y! + 6, 7, 8, '#fff7ea'))}`);

export const toolPictures: Pictures = { pad, cloth: art('cloth', 0.78), sticker: resize(sticker, 0.9), ...gathered, roll: resize(roll, 0.72), card: resize(card, 0.85) };

import { emoji, place, type Picture, type Pictures } from '../picture';
import { across, down, gloss, gradient, lit, paint, relief, rounded } from '../style';
import { bar, many, oval, shape, stroke } from '../shapes';

const width = 56;
const height = 186;
const middle = width / 2;

const soft = relief({ depth: 3.5 });
const fine = relief({ depth: 2 });

/** What is on a stick, each piece drawn around (0, 0). */
const skewer = (...pieces: readonly (readonly [y: number, markup: string])[]): Picture =>
  paint(width, height,
    `${bar(middle - 3, 3, 6, height - 6, 3, across('#f9d9a0', '#d9a45c'))}${shape(`M${middle - 3} 9L${middle} 1L${middle + 3} 9Z`, '#d9a45c')}` +
    `<g ${fine}>${oval(middle, height - 9, 6, 7, lit('#ffd9a0', '#d0893f'))}</g>` +
      many(pieces, ([y, markup]) => `<g transform="translate(${middle} ${y})">${markup}</g>`));

const chunk = (w: number, h: number, ...hues: string[]): string => `<g ${soft}>${bar(-w / 2, -h / 2, w, h, 9, gradient(hues, { to: [1, 1] }))}</g>`;
const seared = stroke('M-10 -6L-2 -12M-8 6L8 -9M2 10L11 1', 3.5, '#6e2a14', 'opacity=".45"');
const beef = chunk(44, 32, '#e98a5c', '#bd5030', '#8f3420') + seared;
const pepper = (light: string, dark: string): string => `<g ${fine}>${shape(rounded([[-23, -7], [0, -10], [23, -7], [20, 7], [0, 9], [-20, 7]]), down(light, dark))}</g>`;
const green = pepper('#a5df6a', '#4aa24a');
const yellow = pepper('#ffe067', '#f0a526');

const corn = `<g ${soft}>${bar(-24, -15, 48, 30, 10, gradient(['#fff08a', '#ffce3a', '#f0a01e'], { to: [1, 1] }))}</g>` +
  `${stroke('M-12 -13V13M0 -13V13M12 -13V13M-22 -4H22M-22 6H22', 2.2, '#d98a1a', 'opacity=".6"')}`;
const courgette = `<g ${fine}>${bar(-23, -7, 46, 14, 7, down('#7fce62', '#2f8a45'))}${bar(-17, -4, 34, 7, 3.5, '#e9f7bd')}</g>`;

const mushroom = place(emoji('brown-mushroom', 56), -28, -28);
const tomato = `<g ${soft}>${oval(0, 0, 21, 19, lit('#ff9a80', '#ee3f3a', '#b81c2e'))}</g>${gloss(-7, -8, 6, 3.5)}`;
const sausage = `<g ${soft}>${bar(-17, -33, 34, 66, 17, across('#ff9f84', '#e0553f', '#b23a2c'))}</g>` +
  `${stroke('M-9 -14L9 -20M-9 2L9 -4M-9 18L9 12', 4, '#8a2a1c', 'opacity=".5"')}${gloss(-8, -20, 3, 9, { turn: 0, opacity: 0.5 })}`;
const ball = `<g ${soft}>${oval(0, 0, 22, 21, lit('#fffdf4', '#ffe7bb', '#e0a661'))}</g>${stroke('M-12 6Q0 14 12 6', 3.5, '#c97f35', 'opacity=".5"')}`;
const shrimp = place(emoji('fried-shrimp', 60), -30, -30);

export const skewers: Pictures = {
  skewerBeef: skewer([34, beef], [58, green], [82, beef], [106, yellow], [130, beef]),
  skewerCorn: skewer([32, corn], [56, courgette], [80, corn], [104, courgette], [128, corn]),
  skewerMushroom: skewer([34, mushroom], [81, mushroom], [128, mushroom]),
  skewerSausage: skewer([44, sausage], [115, sausage]),
  skewerBall: skewer([34, ball], [76, tomato], [118, ball]),
  skewerShrimp: skewer([36, shrimp], [82, shrimp], [128, shrimp]),
};

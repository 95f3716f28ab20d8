import type { Pictures } from '../../../../art/picture';
import { bar, many, oval, range, stroke } from '../../../../art/shapes';
import { down, gradient, groundShadow, lit, paint, relief } from '../../../../art/style';

const [width, height] = [1010, 590];
const terry = many(range(12), (row) => stroke(`M30 ${50 + row * 45}H${width - 30}`, 5, '#ffffff', 'stroke-dasharray="1 14" opacity=".8"'));

export const things: Pictures = {
  /** What the brush lies on. */
  towel: paint(width, height, `<g ${relief({ depth: 6, light: '#ffffff 0.9', dark: '#b98a66 0.3' })}>${bar(8, 8, width - 16, height - 30, 34, down('#fffaf0', '#fdebd3'))}</g>${terry}` +
    many([30, width - 74], (x) => bar(x, 12, 16, height - 38, 6, '#f7b8a4', 'opacity=".7"') + bar(x + 26, 12, 8, height - 38, 4, '#8fd6d0', 'opacity=".8"')), 0.5),
  /** A piece of tape, sticky side down. */
  strip: paint(104, 48, `<g ${relief({ depth: 2, light: '#ffffff 0.9', dark: '#8a5a1c 0.4' })}><path d="M6 8L12 5L18 8L24 5L30 8L92 6L98 12L94 18L98 24L94 30L98 38L28 40L22 43L16 40L10 43L4 40Z" ` +
    `fill="${gradient(['#fff0b8 0.92', '#f7c95a 0.92'])}"/></g>${stroke('M20 16H80', 4, '#ffffff', 'opacity=".6"')}`, 1.4),
  dish: paint(220, 130, `${groundShadow(110, 108, 104, 16)}<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#5a8a9a 0.4' })}>` +
    `${oval(110, 66, 102, 52, lit('#ffffff', '#e2f3f2', '#a9d4d4'))}</g>${oval(110, 66, 84, 39, down('#b5dcdc', '#dff3f1'))}`, 1.2),
};

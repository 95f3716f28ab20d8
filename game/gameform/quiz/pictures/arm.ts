import type { Pictures } from '../../../../art/picture';
import { many, oval, shape, stroke } from '../../../../art/shapes';
import { down, inside, paint, relief, softShadow } from '../../../../art/style';

/** A foreleg that is longer than anybody would think; its shoulder, at the upper end, stays hidden. */
const LENGTH = 350;
const outline = `M22 0H78C78 120 80 220 84 ${LENGTH - 60}C88 ${LENGTH - 10} 12 ${LENGTH - 10} 16 ${LENGTH - 60}C20 220 22 120 22 0Z`;

export const armPictures: Pictures = {
  'long-arm': paint(
    100,
    LENGTH,
    `<g ${softShadow({ y: 5, soft: 5, opacity: 0.34 })}><g ${relief({ depth: 5, light: '#fff3cf 0.5', dark: '#b4501c 0.32' })}>${shape(outline, '#fbb261')}` +
      inside(
        outline,
        many([70, 128, 186], (y) => stroke(`M6 ${y}Q50 ${y + 16} 94 ${y}`, 13, '#dc7c34')) +
          shape(`M0 ${LENGTH - 96}Q16 ${LENGTH - 110} 30 ${LENGTH - 96}Q50 ${LENGTH - 114} 70 ${LENGTH - 96}Q84 ${LENGTH - 110} 100 ${LENGTH - 96}V${LENGTH}H0Z`, down('#fffaf0', '#ffecd2')),
      ) +
      `</g>${stroke(`M38 ${LENGTH - 36}V${LENGTH - 25}M62 ${LENGTH - 36}V${LENGTH - 25}`, 4, '#e2b48c')}${oval(50, LENGTH - 70, 1, 1, 'none')}</g>`,
  ),
};

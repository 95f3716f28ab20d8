import type { Pictures } from '../../../../art/picture';
import { gradient, paint, relief } from '../../../../art/style';
import { bar, oval, stroke } from '../../../../art/shapes';
import { hotTowel, spreadTowel } from '../../../../art/props/hot-towel';
import { coral } from '../../../../art/props/prop';

/** Clear in the middle: one sees the nose through it. */
const lens = paint(190, 190,
  `<g ${relief({ depth: 4 })}>${bar(-13, 0, 26, 84, 13, coral, 'transform="translate(122 122) rotate(-45)"')}</g>` +
    oval(80, 80, 54, 54, gradient(['#ffffff 0.55', '#bfe9ff 0.15', '#ffffff 0.4'])) +
    `<g ${relief({ depth: 4, dark: '#a8642e 0.5' })}><circle cx="80" cy="80" r="60" fill="none" stroke="${gradient(['#fff3b0', '#f9c84a', '#d98a2b'])}" stroke-width="15"/></g>` +
    stroke('M46 72C50 56 62 46 76 44', 8, '#ffffff', 'opacity=".9"'));

export const towelPictures: Pictures = { lens, 毛巾_4: hotTowel, spread: spreadTowel };

import type { Pictures } from '../../../../art/picture';
import { bar, both, many, oval, shape, stroke } from '../../../../art/shapes';
import { blob, down, glow, gradient, lit, paint, relief } from '../../../../art/style';

const zigzag = 'M96 0L40 150L86 158L30 300L82 304L10 470L136 262L88 258L150 122L104 118L150 0Z';

export const digPictures: Pictures = {
  /** A heap of sand, staked out with string as it should be. */
  pit: paint(860, 150, `<g ${relief({ depth: 6, light: '#ffffff 0.6', dark: '#a8763a 0.35' })}>` +
    `${shape(blob([[20, 96], [110, 46], [260, 26], [430, 18], [610, 28], [760, 50], [842, 98], [700, 134], [430, 142], [150, 134]]), lit('#fbe6b8', '#efcd92', '#d9ac6c'))}</g>` +
    `${stroke('M60 74Q430 108 800 74', 4, '#ffffff')}${many([60, 430, 800], (x) => `<g ${relief({ depth: 2 })}>${bar(x - 7, x === 430 ? 58 : 40, 14, 62, 5, '#f2675c')}</g>`)}`, 0.8),
  bolt: paint(160, 474, `${shape(zigzag, '#fff3a0', 'opacity=".5" transform="translate(4 6)"')}${shape(zigzag, gradient(['#ffffff', '#fff3a0', '#ffc93a']))}`, 0.8),
  flash: paint(40, 40, bar(0, 0, 40, 40, 0, '#fffbe6'), 0.5),
  cracks: paint(300, 220, `${stroke('M150 4L128 52L160 84L120 130L150 170L126 216M160 84L222 104L262 92M120 130L62 136L30 170M128 52L78 40', 9, '#5a4030', 'opacity=".75"')}` +
    `${stroke('M153 6L131 54L163 86L123 132L153 172M163 86L224 107', 3, '#fff3dc', 'opacity=".6"')}`, 1),
  /** In a museum, with a rope before it. */
  plinth: paint(640, 250, `<g ${relief({ depth: 6, light: '#ffffff 0.9', dark: '#7a5a4a 0.35' })}>${bar(120, 8, 400, 40, 12, down('#ffffff', '#f0e4da'))}` +
    `${bar(150, 44, 340, 206, 8, down('#fbf3ea', '#e6d6c8'))}</g>` +
    both(`<g ${relief({ depth: 3, light: '#ffffff 0.8', dark: '#8a4a10 0.5' })}>${bar(282, 90, 16, 160, 8, '#f7c14a')}` +
      `${oval(290, 86, 17, 17, lit('#fff3b0', '#f9c84a', '#d98a2b'))}</g>`).replace(/^/, '<g transform="translate(320 0)">') + '</g>' +
    `<g ${relief({ depth: 4, light: '#ffffff 0.5', dark: '#5a0a20 0.5' })}>${stroke('M30 108Q320 250 610 108', 17, '#c9304e')}</g>`, 0.9),
  spotlight: paint(700, 1100, shape('M340 0H360L660 1100H40Z', gradient(['#fffbe0 0.85', '#fff3b0 0.25', '#fff3b0 0'])) + oval(350, 1000, 330, 90, glow('#fff6c8 0.8', '#fff6c8 0')), 0.4),
  card: paint(330, 96, `<g ${relief({ depth: 3, light: '#ffffff 1', dark: '#8a5a3a 0.4' })}>${bar(6, 6, 318, 80, 12, '#fffaf0')}</g>`, 1),
};

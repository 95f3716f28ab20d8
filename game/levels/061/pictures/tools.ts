import type { Pictures } from '../../../../art/picture';
import { cropped, down, gloss, lit, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { art } from '../../../../art/props';
import { brass, flat, solid, tool, wood } from '../../../../art/props/prop';

/** A bamboo spoon with a tuft of down at its other end. */
const earPick = tool(150, 150, { tip: [16, 16], turn: -45 },
  solid(shape('M0 -6C14 -6 19 8 16 22C14 32 8 36 7 48V142H-7V48C-8 36 -14 32 -16 22C-19 8 -14 -6 0 -6Z', wood), 3),
  flat(oval(0, 12, 9, 11, '#a9673c', 'opacity=".45"')),
  solid(bar(-9, 118, 18, 14, 5, brass), 2),
  solid(many(range(9), (index) => oval(Math.cos(index * 0.7) * 15, 152 + Math.sin(index * 0.7) * 14, 12, 12, lit('#ffffff', '#fff3f6', '#f5cbd8'))) + oval(0, 152, 17, 16, '#fffafc'), 3),
);

const teal = '#3aa9ae';
const spool = cropped([-64, -66, 128, 132],
  `<g ${relief({ depth: 6, light: '#ffffff 0.7', dark: '#1f5a60 0.4' })}>${shape('M-26 -58H10Q20 -58 20 -48V-40H-26Q-36 -40 -36 -48Q-36 -58 -26 -58Z', '#fff3e4')}` +
    `${oval(0, 8, 58, 54, lit('#c9f5ee', '#74d0cb', '#349aa2'))}</g>` +
  `<g ${relief({ depth: 3, light: '#1f5a60 0.3', dark: '#ffffff 0.6' })}>${oval(0, 8, 38, 35, '#fffaf0')}</g>` +
  many([30, 23, 16, 9], (radius) => `<ellipse cx="0" cy="8" rx="${radius}" ry="${radius * 0.92}" fill="none" stroke="${teal}" stroke-width="3.4"/>`) + gloss(-32, -20, 12, 5));

/** Twisted, and waxed. */
const thread = (from: number, to: number): string => stroke(`M${from} 0H${to}`, 8, '#23808c') + stroke(`M${from} -1H${to}`, 4.5, '#8fe0da') +
  many(range(Math.floor((to - from) / 10)), (index) => stroke(`M${from + index * 10 + 3} 2.5l4 -5`, 1.8, '#23808c', 'opacity=".7"'));

export const toolPictures: Pictures = {
  spool,
  threadEnd: cropped([-20, -20, 40, 40], `<g ${relief({ depth: 3, light: '#ffffff 0.8', dark: '#8a1a4a 0.4' })}>${oval(0, 0, 13, 13, lit('#ffc4d4', '#ff7a9c', '#d9406c'))}</g>` +
    `${gloss(-4, -5, 4, 2)}`, 1.6),
  earLine: cropped([-80, -8, 160, 16], thread(-74, 74) + oval(74, 0, 6, 6, down('#ffc4d4', '#d9406c')), 1.6),
  brush: art('brushBig', 0.78),
  earPick: earPick.picture,
  tweezers: art('tweezers', 0.8),
  tweezersShut: art('tweezersShut', 0.8),
  cloth: art('cloth', 0.72),
  lens: art('magnifier', 0.72),
};

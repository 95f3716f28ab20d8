import { type Pictures } from '../../../../art/picture';
import { bolt } from '../../../../art/bolt';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, blob, down, glow, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { sizes } from '../sizes';

const [width] = sizes.heater;

/** Somebody has wrapped the whole thing up, and forgotten about it. What it is looks out below. */
const drape = 'M54 66Q40 20 100 16Q370 -6 640 16Q702 20 688 66L716 262Q720 306 688 292Q640 272 596 300Q540 326 486 300Q430 276 372 306Q316 334 262 318Q204 300 150 340Q104 372 60 352Q18 372 20 330Z';
const canvas = paint(width, 470, `<g ${softShadow({ y: 6, soft: 6 })}><g ${relief({ depth: 8, light: '#ffffff 0.5', dark: '#1f3a50 0.45' })}>` +
  `${shape(drape, gradient(['#a9d0dc', '#6fa3b8', '#4a7d96'], { to: [0.5, 1] }))}</g></g>` +
  `${inside(drape, `${many(range(6), (index) => stroke(`M${100 + index * 108} 30Q${80 + index * 112} 230 ${70 + index * 118} 450`, 16, index % 2 ? '#ffffff' : '#2f5a72', 'opacity=".2"'))}` +
    `${stroke('M20 180Q370 216 720 180', 9, '#fbe0ae')}${stroke('M18 192Q370 228 722 192', 4, '#a9692a', 'opacity=".35"')}`)}` +
  `<g transform="rotate(-8 520 110)">${bar(480, 72, 86, 76, 10, '#fbbf62')}${stroke('M486 78H560V142H486Z', 3, '#a9692a', 'stroke-dasharray="9 8"')}</g>` +
  `<g ${relief({ depth: 3 })}>${shape('M366 196L328 176Q316 200 328 222ZM374 196L412 176Q424 200 412 222Z', '#f2675c')}${oval(370, 199, 13, 13, '#ff9d8a')}</g>`, 0.75);

const sun = paint(360, 360, `${oval(180, 180, 178, 178, glow('#fff6c4 0.95', '#ffe58a 0.5', '#ffe58a 0'))}` +
  `${many(range(12), (index) => `<g transform="rotate(${index * 30} 180 180)">${bar(174, 34, 12, 40, 6, '#ffc93f')}</g>`)}` +
  `<g ${relief({ depth: 5, light: '#ffffff 0.7', dark: '#d9782a 0.4' })}>${oval(180, 180, 84, 84, lit('#fff3a6', '#ffd24a', '#ffae3a'))}</g>` +
    `${stroke('M146 172Q156 160 166 172M194 172Q204 160 214 172M162 196Q180 214 198 196', 7, '#8a4a1e')}` +
  `${oval(138, 194, 12, 8, '#ff9a5c', 'opacity=".7"')}${oval(222, 194, 12, 8, '#ff9a5c', 'opacity=".7"')}`, 0.75);

// ---- a tub, and somebody who waits in it

const zinc = down('#e9f1f6', '#b3c4d2', '#8295a6');
const tubBack = paint(230, 70, `<g ${relief({ depth: 4 })}>${oval(115, 35, 112, 32, '#8fa3b3')}</g>${oval(115, 37, 100, 24, '#5d7284')}`, 1);
const tubFront = paint(230, 124, `<g ${softShadow({ y: 4, soft: 4 })}><g ${relief({ depth: 5 })}>${shape('M3 4C30 36 200 36 227 4L206 96Q202 114 180 116H50Q28 114 24 96Z', zinc)}</g></g>` +
  `${stroke('M16 52Q115 84 214 52', 5, '#ffffff', 'opacity=".55"')}${stroke('M3 6C30 38 200 38 227 6', 9, '#f4f8fb')}`, 1);
/** Not of steel: it would be lost before the heater. */
const pole = paint(30, 300, bar(9, 4, 12, 290, 6, across('#2a8a8e', '#8fe0d8', '#2a8a8e')), 0.8);
const puff = blob([[6, 34], [20, 14], [44, 16], [60, 4], [84, 12], [106, 8], [126, 22], [150, 12], [172, 20], [190, 36], [150, 48], [96, 52], [40, 48]]);

export const weatherPictures: Pictures = {
  canvas, bolt, sun, tubBack, tubFront, pole,
  suds: paint(196, 58, `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#7fb0d0 0.4' })}>${shape(puff, '#ffffff')}</g>`, 0.9),
  duck: paint(110, 96, `<g ${relief({ depth: 5, light: '#ffffff 0.8', dark: '#c9782a 0.45' })}>` +
    `${shape('M12 56C26 62 44 60 54 54H98Q108 52 104 66C98 88 74 92 54 90C28 90 10 78 12 56Z', '#ffcf3f')}${oval(44, 34, 27, 26, '#ffd95c')}</g>` +
    `<g ${relief({ depth: 2 })}>${shape('M22 36Q2 34 4 42Q8 50 26 46Z', '#f2813c')}</g>${oval(36, 28, 4.5, 5.5, '#5a2e18')}${stroke('M62 66Q78 76 90 64', 5, '#e8a52a')}`, 1.1),
};

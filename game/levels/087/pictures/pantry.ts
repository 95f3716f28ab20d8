import type { Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blur, down, glow, gloss, inside, paint, relief, softShadow, across } from '../../../../art/style';
import { glass, JAR, STOOL } from '../places';

const [width, height] = [1700, 750];

/** Cool and pale: the fruit is the colour here. */
const pantry = paint(
  width, height,
  `<rect width="${width}" height="${height}" fill="${down('#e3f3f0', '#d3eae8')}"/>` +
    many(range(11), (row) => many(range(22), (column) => bar(column * 80 + (row % 2) * 40 - 40, row * 60 - 6, 74, 54, 8, '#ffffff', 'opacity=".32"'))) +
    oval(640, 260, 720, 420, glow('#fffbe9 0.75', '#fffbe9 0.25', '#fffbe9 0')) +
    `<rect y="640" width="${width}" height="110" fill="${down('#f1d2ad', '#e0b68b')}"/><rect y="632" width="${width}" height="12" fill="#ffffff" opacity=".7"/>` +
    many(range(9), (index) => stroke(`M${index * 220 - 60} 750L${index * 200 + 40} 644`, 3, '#c99a6c', 'opacity=".4"')),
  1,
);

const wood = down('#f6cf9f', '#dda871');
const board = (w: number, brackets: readonly number[]) => paint(
  w, 64,
  many(brackets, (x) => shape(`M${x - 8} 20H${x + 8}V56Q${x} 64 ${x - 8} 56Z`, '#c78d57')) +
    `<g ${softShadow({ y: 8, soft: 5, opacity: 0.25 })}><g ${relief({ depth: 4, light: '#fff2da 0.9', dark: '#8a5226 0.4' })}>${bar(6, 2, w - 12, 24, 10, wood)}</g></g>`,
);

const [cw, ch] = [248, 186];
const slat = (y: number, h: number): string => `<g ${relief({ depth: 3, light: '#fff0d6 0.8', dark: '#7a4520 0.4' })}>${bar(4, y, cw - 8, h, 8, wood)}</g>`;
const crateBack = paint(cw, ch, `<g ${softShadow({ y: 3, soft: 4, opacity: 0.25 })}>${bar(10, 34, cw - 20, ch - 38, 10, down('#a9703f', '#8c5a30'))}</g>` +
  `${bar(18, 42, cw - 36, ch - 54, 8, '#7c4d29')}`);
const crateFront = paint(cw, 96, slat(4, 36) + slat(48, 40) + many([20, cw - 28], (x) => bar(x - 6, 0, 18, 92, 6, '#c98f58') + oval(x + 3, 20, 3, 3, '#8a5a34') + oval(x + 3, 68, 3, 3, '#8a5a34')));

const stool = paint(
  STOOL.width + 40, 124,
  `${stroke('M60 30L44 112M270 30L286 112', 20, '#c48a55')}${stroke('M66 78H264', 12, '#b27a48')}` +
    `<g ${softShadow({ y: 6, soft: 5, opacity: 0.3 })}><g ${relief({ depth: 5, light: '#fff2da 0.9', dark: '#8a5226 0.45' })}>${bar(20, 6, STOOL.width, STOOL.height + 6, 14, wood)}</g></g>`,
);

/** The same lines that the fruit meets. */
const [w, h] = [JAR.width + 20, JAR.height + 10];
const toPath = (points: readonly (readonly [number, number])[]): string =>
  `M${points.map(([x, y]) => `${(w / 2 + x).toFixed(1)} ${(h - 4 - y).toFixed(1)}`).join('L')}Z`;
const corners = glass.length / 4;
const outline = [...glass.slice(0, corners), ...glass.slice(-corners)];
const body = toPath(outline);
const soft = 'stroke-linejoin="round"';
const jarBack = paint(w, h, `<path d="${body}" fill="${across('#c4e6ee 0.75', '#eefafc 0.55', '#bfe2ec 0.75')}" stroke="#ffffff" stroke-width="5" ${soft} opacity=".9"/>`, 1.5);
const jarFront = paint(
  w, h,
  inside(body, `<path d="${body}" fill="none" stroke="#8cc3d2" stroke-width="26" ${soft} opacity=".5" ${blur(3)}/><path d="${body}" fill="none" stroke="#ffffff" stroke-width="12" ` +
    `${soft} opacity=".75"/>` +
    `${stroke('M44 110V330', 15, '#ffffff', `opacity=".5" ${blur(1)}`)}${stroke('M70 120V230', 7, '#ffffff', 'opacity=".45"')}${stroke('M298 150V350', 9, '#ffffff', 'opacity=".3"')}`) +
    `${bar(w / 2 - 116, 4, 232, 22, 11, across('#d5eef3 0.9', '#ffffff 0.95', '#c9e6ee 0.9'), 'opacity=".85"')}${gloss(w / 2 - 60, 11, 34, 4, { turn: 0 })}`,
  1.5,
);

export const pantryPictures: Pictures = {
  pantry, crateBack, crateFront, stool, jarBack, jarFront,
  shelf: board(580, [90, 290, 490]),
  catShelf: board(300, [60, 230]),
};

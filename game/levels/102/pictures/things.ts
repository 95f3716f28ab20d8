import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { blob, gloss, gradient, groundShadow, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const volume = relief({ depth: 7, light: '#f6ffd0 0.7', dark: '#2a4a10 0.45' });
const green = gradient(['#e4f2a0', '#a9d35e', '#6fa93c', '#4a7f2c']);
const knot = (x: number, top: number, height: number): string => `<g ${relief({ depth: 4, light: '#f6ffd0 0.8', dark: '#2a4a10 0.5' })}>${bar(x - 12, top - 6, 24, height + 12, 12, green)}</g>`;

/** A stalk that lies on the table, open between two knots: 1080 × 230, the chamber is 620 wide. */
const stalk = paint(1080, 240,
  `${groundShadow(540, 216, 520, 20, 0.4)}<g ${volume}>${bar(10, 22, 1060, 180, 40, green)}</g>${oval(1052, 112, 24, 88, lit('#fffbe0', '#ecdfa4', '#c9b070'))}${oval(1052, 112, 13, 56, '#8a6a34')}` +
    `<g ${relief({ depth: 4, light: '#fffde0 0.8', dark: '#3a4a10 0.4' })}>${bar(226, 26, 628, 166, 40, '#f6efc0')}</g>${bar(238, 40, 604, 142, 34, gradient(['#8a6f3a', '#cbb26a', '#efe2a4']))}` +
    `${knot(212, 22, 180)}${knot(868, 22, 180)}${many([90, 960], (x) => stroke(`M${x - 60} 60H${x + 50}`, 9, '#f6ffd0', 'opacity=".45"'))}`, 1.1);
/** What covers the chamber. Somebody looks out of a hole in it. */
const shell = paint(660, 220,
  `<g ${volume}>${shape('M30 10H630Q652 10 652 50V160Q652 200 630 200H30Q8 200 8 160V50Q8 10 30 10Z', green)}</g>${stroke('M60 52H420', 10, '#f6ffd0', 'opacity=".5"')}` +
    `${oval(230, 118, 46, 38, '#4a6a20')}${oval(230, 122, 38, 31, '#3a2a14')}<g transform="translate(228 132)"><g ${relief({ depth: 3 })}>` +
      `${oval(0, 0, 28, 22, lit('#fffbe6', '#f0c88a', '#d99a5c'))}</g>` +
    `${oval(-9, -3, 4.4, 6, '#3a2018')}${oval(9, -3, 4.4, 6, '#3a2018')}${oval(-10, -6, 1.6, 2, '#fff')}${oval(8, -6, 1.6, 2, '#fff')}${stroke('M-5 8Q0 13 5 8', 3, '#7a3a1e')}</g>`, 1.1);
/** Where it is to be struck. */
const mark = paint(90, 220, `${many(range(6), (index) => bar(40, 14 + index * 34, 10, 20, 5, '#fff7ea'))}${many(range(6), (index) => bar(42, 16 + index * 34, 6, 16, 3, '#f2675c'))}`, 1.2);

/** A roof tile with a banana leaf on it. */
const tile = paint(700, 320,
  `${groundShadow(350, 292, 336, 24, 0.45)}<g ${relief({ depth: 6, light: '#ffd9b4 0.6', dark: '#3a1408 0.45' })}>` +
    `${shape('M48 20H652Q676 20 680 44L694 250Q696 286 660 286H40Q4 286 6 250L20 44Q24 20 48 20Z', lit('#e2a07a', '#b8653f', '#8a4226'))}</g>` +
    `<g ${relief({ depth: 4, light: '#e4ffb0 0.7', dark: '#1f4a14 0.45' })}>` +
      `${shape(blob([[36, 150], [120, 48], [330, 36], [560, 44], [662, 132], [600, 250], [360, 272], [130, 258]]), lit('#a9dc84', '#6fb85a', '#3f8f45'))}</g>` +
    `${stroke('M60 152Q340 138 648 140', 7, '#d9f2b0', 'opacity=".8"')}` +
      `${many(range(10), (index) => stroke(`M${120 + index * 54} 148L${150 + index * 54} ${index % 2 ? 66 : 240}`, 3, '#d9f2b0', 'opacity=".35"'))}`, 1);

/** An iron trough for the fire: skewers lie across its edges. */
const trough = paint(760, 330,
  `${groundShadow(380, 304, 372, 24, 0.45)}<g ${relief({ depth: 6, light: '#b8b4c6 0.7', dark: '#14101a 0.55' })}>` +
    `${shape('M72 20H688L738 196V278Q738 298 716 298H44Q22 298 22 278V196Z', gradient(['#7a7688', '#4c4858', '#2f2b3a']))}</g>` +
    `${shape('M92 36H668L708 190H52Z', gradient(['#1f1a24', '#3a2a2a', '#5a3a30']))}${shape('M22 196H738V212H22Z', '#8a8698', 'opacity=".8"')}` +
      `${many(range(9), (index) => oval(80 + index * 75, 254, 14, 9, '#1f1a24'))}`, 1);

/** A jar with holes in its lid, upright. */
const shaker = (hue: readonly [string, string, string], icon: string): Picture => paint(104, 170,
  `<g ${relief({ depth: 4 })}>${bar(10, 50, 84, 112, 22, lit('#ffffff 0.95', '#eaf4f2 0.9', '#c9dcda 0.95'))}</g>${bar(18, 70, 68, 84, 16, lit(...hue))}<g ${relief({ depth: 4 })}>` +
    `${shape('M16 52Q16 12 52 12Q88 12 88 52Z', gradient(['#ffffff', '#d5cfe0', '#8f86a3'], { to: [1, 0.4] }))}</g>` +
      `${many([[38, 28], [52, 22], [66, 28], [45, 38], [59, 38]], ([x, y]) => oval(x!, y!, 3.4, 2.6, '#5a5470'))}` +
    `${oval(52, 112, 28, 28, '#fff7ea')}${icon}${gloss(26, 90, 5, 22, { turn: 0, opacity: 0.7 })}`, 1.4);

export const thingPictures: Pictures = {
  stalk, shell, mark, tile, trough,
  saltJar: shaker(['#ffffff', '#f6f1ea', '#dcd2c6'], place(emoji('salt', 40), 32, 92)),
  cuminJar: shaker(['#d9a85a', '#a8702e', '#6a4018'], place(emoji('sheaf-of-rice', 40), 32, 92)),
  chiliJar: shaker(['#ff8a5c', '#e2402a', '#9c1f1a'], place(emoji('hot-pepper', 42), 31, 91)),
};

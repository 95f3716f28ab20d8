import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { surface, vessels } from '../../../../art/kitchen';
import { across, blob, down, gloss, glow, gradient, groundShadow, lit, paint, relief, star } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const soft = relief({ depth: 5, light: '#ffffff 0.8', dark: '#a8703a 0.35' });
const dough = lit('#fff8e4', '#f9e2b6', '#e2b87c');

/** Paper, with an ear of wheat on it; its mouth is at the top. */
const flour = paint(130, 180,
  `<g ${relief({ depth: 5, light: '#ffffff 0.8', dark: '#7a4a2a 0.35' })}>${shape('M16 30L114 30L120 164Q120 174 108 174H22Q10 174 10 164Z', lit('#fffdf6', '#f6e6cc', '#d9b98e'))}` +
    `${shape('M16 32Q40 16 65 20Q92 14 114 32Q90 44 65 40Q38 44 16 32Z', '#ffffff')}</g>${bar(22, 66, 86, 78, 14, '#f2675c')}${place(emoji('sheaf-of-rice', 62), 34, 74)}`, 1.4);
const heap = paint(300, 118, `<g ${relief({ depth: 5, light: '#ffffff 1', dark: '#b08a5a 0.35' })}>` +
  `${shape(blob([[8, 74], [50, 40], [96, 34], [146, 8], [200, 30], [250, 42], [292, 76], [230, 106], [150, 114], [66, 104]]),
  lit('#ffffff', '#fdf6ea', '#e9d6ba'))}</g>`, 1);
const yolk = (x: number, y: number, size: number): string => `<g ${relief({ depth: 3 })}>${oval(x, y, size, size * 0.62, lit('#ffe27a', '#ffb52e', '#f28a1e'))}</g>` +
  `${gloss(x - size * 0.3, y - size * 0.25, size * 0.3, size * 0.12)}`;

const lump = paint(310, 190, `<g ${soft}>${shape(blob([[10, 112], [44, 44], [112, 14], [188, 10], [262, 44], [300, 112], [262, 166], [154, 182], [48, 166]]), dough)}</g>` +
  `${stroke('M96 64Q150 40 208 62', 7, '#d9a868', 'opacity=".35"')}${gloss(98, 50, 46, 15, { turn: -16, opacity: 0.7 })}`, 1.2);
const strip = (width: number): Picture => paint(width, 118, `<g ${soft}>${bar(6, 8, width - 12, 94, 44, down('#fff8e4', '#f9e2b6', '#dcb07a'))}</g>` +
  `${gloss(width / 2, 26, width / 2 - 50, 7, { turn: 0, opacity: 0.6 })}`, 1);

/** A wooden press with a plunger: its fluted ring goes over the dough. */
const mould = paint(150, 190,
  `<g ${relief({ depth: 5 })}>${bar(61, 24, 28, 70, 8, across('#b4733f', '#ffd9a4', '#c98650'))}${oval(75, 26, 34, 20, lit('#ffe0b0', '#e2a166', '#a9673c'))}` +
    `${shape('M12 98Q12 78 75 78Q138 78 138 98V158Q130 182 75 182Q20 182 12 158Z', gradient(['#a9673c', '#ffd9a4', '#e2a166', '#a9673c'], { to: [1, 0], at: [0, 0.3, 0.6, 1] }))}</g>` +
    `${oval(75, 96, 58, 15, lit('#ffe6bd', '#d99a62'))}${many([30, 48, 66, 84, 102, 120], (x) => stroke(`M${x} 124V${172 - Math.abs(x - 75) * 0.12}`, 4, '#8a4e28', 'opacity=".55"'))}`, 1.4);

const brush = paint(170, 170, `<g transform="translate(36 134) rotate(45)"><g ${relief({ depth: 4 })}>${bar(-10, -130, 20, 92, 10, across('#a9673c', '#ffd9a4', '#e2a166'))}` +
  `${bar(-21, -46, 42, 24, 5, across('#8f86a3', '#ffffff', '#b8b0c6'))}${shape('M-20 -24H20L22 16Q0 26 -22 16Z', lit('#fff6dc', '#f0d19a', '#c99a5a'))}</g>` +
  `${many([-11, 0, 11], (x) => stroke(`M${x} -18V14`, 2.5, '#b98a50', 'opacity=".6"'))}</g>`, 1.4);
const gilt = paint(50, 44, oval(25, 22, 22, 17, lit('#fff0a0 0.95', '#ffc02e 0.95', '#f0961e 0.9')), 1.2);

/** A board and a baking tray, seen from above. */
const board = paint(960, 330,
  `${groundShadow(480, 306, 470, 22, 0.4)}<g ${relief({ depth: 6, light: '#ffffff 0.7', dark: '#6a3a18 0.4' })}>` +
    `${shape('M86 16H874Q894 16 900 34L946 276Q950 304 920 304H40Q10 304 14 276L60 34Q66 16 86 16Z', lit('#ffdfae', '#e9b47a', '#c98a54'))}</g>` +
    `${many([78, 142, 212], (y, index) => stroke(`M${60 - index * 10} ${y}Q480 ${y - 10 + index * 8} ${900 + index * 10} ${y + 4}`, 4, '#b97a46', 'opacity=".35"'))}` +
    `${many(range(26), (index) => oval(150 + ((index * 271) % 660), 60 + ((index * 97) % 200), 16 + (index % 5) * 9, 6 + (index % 4) * 4, '#ffffff', 'opacity=".34"'))}`, 1);
const tray = paint(660, 392,
  `${groundShadow(330, 366, 322, 22, 0.45)}<g ${relief({ depth: 6, light: '#ffffff 0.8', dark: '#3a2a40 0.4' })}>` +
    `${bar(8, 8, 644, 356, 46, gradient(['#e9e6f2', '#b6afc6', '#8f86a3'], { to: [0.4, 1] }))}</g>` +
    `${bar(30, 28, 600, 312, 30, down('#6e6680', '#8f88a2'))}<g ${relief({ depth: 3 })}>${shape('M44 40H612L620 330H36Z', lit('#fffaf0', '#f9ecd6', '#e9d4b4'))}</g>`, 1);

/** What hangs on the wall: this is what comes of it. */
const poster = (cake: Picture): Picture => paint(230, 190,
  `<g transform="rotate(-2 115 95)"><g ${relief({ depth: 3 })}>${bar(10, 14, 210, 164, 12, lit('#fffdf6', '#fdeccf', '#f0d2a4'))}</g>${oval(115, 96, 92, 70, glow('#ffe08a 0.9', '#ffe08a 0'))}` +
    `${place(cake, 40, 34, 0.9)}</g><g ${relief({ depth: 3 })}>${oval(115, 16, 11, 11, '#f2675c')}</g>`, 1.2);

/** The gift: an open box with a golden lining, and in it room for a tray of six and a tin of tea. */
const box = paint(800, 330,
  `${groundShadow(400, 300, 396, 26, 0.45)}<g ${relief({ depth: 6, light: '#ffc9a4 0.7', dark: '#5a0f18 0.5' })}>` +
    `${shape('M60 20H740Q758 20 762 38L792 262Q794 300 760 300H40Q6 300 8 262L38 38Q42 20 60 20Z', lit('#ff8a6a', '#d93a3e', '#9c1f30'))}</g>` +
    `${shape('M78 40H722L750 246H50Z', down('#b98a2e', '#f7d774', '#ffe9a4'))}${shape('M546 44H556L574 244H562Z', '#b4842a', 'opacity=".7"')}` +
    `${shape('M8 262L792 262Q794 300 760 300H40Q6 300 8 262Z', down('#c72f38', '#9c1f30'))}${stroke('M30 280H770', 4, '#ffd974', 'opacity=".8"')}`, 1);
const insert = paint(500, 236,
  `<g ${relief({ depth: 4, light: '#ffffff 0.8', dark: '#8a5a10 0.45' })}>` +
    `${shape('M38 8H468Q480 8 482 20L492 212Q492 226 478 226H18Q4 226 6 212L24 20Q26 8 38 8Z', lit('#fff3b8', '#f3c95a', '#cf9530'))}</g>` +
    `${many(range(6), (index) => oval(95 + (index % 3) * 155, index < 3 ? 66 : 164, 68, 42, down('#a8701e', '#dba63a')))}`, 1);
const tin = paint(180, 210,
  `${groundShadow(90, 188, 88, 16, 0.45)}<g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#0f3a40 0.5' })}>` +
    `${shape('M14 44V170Q14 196 90 196Q166 196 166 170V44Z', across('#1f6a72', '#8fe0d4', '#3aa9ae', '#1f6a72'))}` +
    `${oval(90, 44, 78, 30, lit('#c9f3ec', '#5cc3bd', '#2a8f96'))}</g>${oval(90, 42, 56, 19, '#ffe08a', 'opacity=".5"')}${oval(90, 128, 42, 42, '#fff7ea')}` +
      `${place(emoji('teacup-without-handle', 62), 59, 96)}`, 1.3);

const lantern = (x: number, y: number): string =>
  `<path d="M${x} 0V${y - 40}" stroke="#f7d774" stroke-width="4"/>${oval(x, y + 10, 130, 110, glow('#ff9a5a 0.5', '#ff9a5a 0'))}` +
  `<g ${relief({ depth: 5 })}>${oval(x, y + 10, 58, 50, lit('#ffb08a', '#ef4a40', '#b4242e'))}</g>${many([-46, 54], (up) => bar(x - 26, y + up, 52, 12, 5, '#f7d774'))}`;

/** A night in autumn, through which the moon looks in; the table stays warm. */
const night = paint(1700, 340,
  `<rect width="1700" height="340" fill="${down('#1f2a5a', '#3a4a8a', '#6a6aa8')}"/>` +
    `${many(range(40), (index) => oval((index * 397) % 1700, 40 + ((index * 83) % 250), 2 + (index % 3), 2 + (index % 3), '#fff6d0', `opacity="${0.4 + (index % 4) * 0.15}"`))}` +
    `${many([[180, 280, 260], [760, 310, 340], [1420, 276, 300]], ([x, y, r]) => oval(x!, y!, r!, 34, '#8a8ac4', 'opacity=".35"'))}${lantern(330, 124)}${lantern(1360, 150)}`, 0.6);

export const kitchenPictures = (cake: Picture): Pictures => ({
  poster: poster(cake), flour, heap, lump, board, tray, mould, brush, gilt, box, insert, tin, night,
  strip: strip(744), slice: strip(128),
  oilIn: surface(vessels.bigBowl, ['#fff6c0', '#f7cf5a', '#dba12e'], '', 0.86),
  yolksIn: paint(230, 90, yolk(62, 46, 40) + yolk(152, 34, 36) + yolk(142, 66, 34), 1.2),
  mix: surface(vessels.bigBowl, ['#fff2a8', '#ffcb52', '#ef9f2e'], '', 0.9),
  yolks: paint(150, 62, yolk(44, 32, 24) + yolk(98, 22, 22) + yolk(100, 42, 23), 1.4),
  wash: surface(vessels.bowl, ['#fff0a0', '#ffc83a', '#ef9a24'], '', 0.86),
  star: paint(60, 60, shape(star(30, 30, 26, { waist: 0.4, tips: 4 }), '#fff6c0'), 1),
});

import { emoji, place, type Pictures } from '../../../../art/picture';
import { props } from '../../../../art/props';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, blob, colour, down, gloss, gradient, inside, lit, paint, relief, rounded, star } from '../../../../art/style';

const cloth = relief({ depth: 4, light: '#ffffff 0.8', dark: '#7a5a9a 0.3' });
const firm = relief({ depth: 3, light: '#ffffff 0.8', dark: '#8a4a2e 0.35' });
const metal = relief({ depth: 2, light: '#ffffff 0.9', dark: '#8a5a1e 0.4' });

// ---- what is spread out in its place

const rose = ['#fbc3cc', '#ee8ea2', '#dd7088'] as const;
const stars = (points: readonly (readonly [number, number])[]): string => many(points, ([x, y]) => shape(star(x, y, 9), '#fff6cf'));

const spread = 'M16 30Q12 8 40 8H318Q344 8 344 34V128Q344 152 316 148Q230 138 150 148Q92 156 34 146Q14 142 16 118Z';
const turnedDown = bar(14, 0, 54, 166, 0, down('#fff7f4', '#f7dde0'));
const blanketSpread = paint(360, 166,
  `<g ${cloth}>${shape(spread, down(...rose))}</g>` +
    inside(spread, turnedDown + stroke('M120 40Q130 90 118 146M206 30Q214 84 204 140M290 36Q300 90 288 146', 5, '#c95a76', 'opacity=".3"')) +
    stars([[104, 54], [152, 96], [184, 46], [240, 92], [268, 44], [320, 98], [98, 118], [216, 130]]));
const blanket = paint(152, 100,
  `<g ${cloth}>${bar(6, 58, 140, 34, 17, down('#f5a8b6', '#dd7088'))}${bar(8, 32, 136, 34, 17, down('#fbc3cc', '#e98a9e'))}${bar(6, 8, 140, 34, 17, down('#fdd3d9', '#ee95a8'))}</g>` +
    many([18, 42, 68], (y) => bar(112, y, 30, 14, 7, '#fff7f4', 'opacity=".85"')) + stars([[40, 25], [78, 25], [52, 49], [90, 49], [38, 75], [74, 75]]));

const scallops = range(14).map((index) => `T${426 - index * 32} 74`).join('');
const sheetSpread = paint(500, 92,
  `<g ${cloth}>${shape(`M12 30Q12 6 40 6H462Q490 6 490 30V74Q474 88 458 74${scallops}Z`, down('#ffffff', '#e6f1fb'))}</g>` +
    many(range(11), (index) => oval(50 + index * 40, 32 + (index % 2) * 20, 4, 4, '#a9cdea')));
const sheet = paint(146, 92,
  `<g ${cloth}>${shape(blob([[10, 62], [22, 34], [50, 30], [66, 10], [96, 18], [126, 26], [138, 56], [120, 80], [76, 84], [34, 84]]), lit('#ffffff', '#eaf3fb', '#b9cfe4'))}</g>` +
    stroke('M40 40Q56 52 48 74M72 20Q84 44 74 70M104 30Q104 52 116 70M24 62Q34 62 40 76', 4, '#a3bfd8', 'opacity=".6"') +
    many([[60, 42], [92, 50], [36, 54], [112, 46]] as const, ([x, y]) => oval(x, y, 3.5, 3.5, '#8fbbe0')));

const panel = 'M6 14H96C96 90 84 150 52 184C58 208 60 224 60 244Q34 254 6 246Z';
const folds = stroke('M28 20C28 100 26 160 20 178M52 20C52 90 44 150 34 180M76 20C74 80 62 140 46 180', 5, '#3f9a94', 'opacity=".35"');
const half = `<g ${cloth}>${shape(panel, across('#8fd8cf', '#b6ece2', '#7cc9c2'))}</g>${folds}<g ${metal}>${bar(4, 176, 56, 13, 6, '#ffd35e')}</g>`;
const curtainsDrawn = paint(330, 262, `${half}<g transform="translate(330 0) scale(-1 1)">${half}</g>`);
const curtains = paint(140, 100,
  `<g ${cloth}>${bar(8, 54, 124, 40, 16, down('#a5e4da', '#5fb5b0'))}${bar(6, 28, 128, 38, 16, down('#b6ece2', '#74c5be'))}${bar(10, 6, 120, 34, 15, down('#c9f3ea', '#86d2ca'))}</g>` +
    `<g ${metal}>${bar(60, 2, 18, 94, 8, '#ffd35e')}</g>`);

// ---- the rest

const pillow = paint(140, 82,
  `<g ${cloth}>${shape(rounded([[4, 8], [70, 14], [136, 8], [130, 42], [136, 76], [70, 70], [4, 76], [10, 42]], 0.42), lit('#ffffff', '#f3eefc', '#cfc3e6'))}</g>` +
    `${stroke('M26 26Q70 34 114 26', 3, '#b9a9d8', 'opacity=".5"')}${shape(star(70, 48, 14), '#ffe08a')}`);

const lamp = paint(104, 134,
  `<g ${firm}>${bar(46, 60, 12, 58, 6, across('#fff3c8', '#e9b04a'))}${oval(52, 118, 32, 12, lit('#fff3c8', '#ffd35e', '#d98a2b'))}` +
    `${shape('M30 8H74Q80 8 82 14L100 66Q102 74 94 74H10Q2 74 4 66L22 14Q24 8 30 8Z', down('#ffd9c9', '#f9a78f', '#ee7f6c'))}</g>` +
    many([[36, 40], [68, 40], [52, 58], [20, 60], [84, 60]] as const, ([x, y]) => oval(x, y, 4, 4, '#fff6ea', 'opacity=".85"')) + gloss(34, 28, 5, 16, { turn: 16, opacity: 0.5 }));

const board = paint(250, 46,
  `<g ${firm}>${shape('M36 18H56L56 40Q44 40 36 18ZM214 18H194L194 40Q206 40 214 18Z', '#d99a70')}${bar(4, 4, 242, 20, 10, down('#ffe2bf', '#eeb98c'))}</g>`);

const rod = paint(370, 30,
  `<g ${metal}>${bar(16, 10, 338, 11, 5.5, down('#fff3b8', colour.goldLight, colour.goldDark))}${oval(16, 15, 13, 13, lit('#fff6cf', '#ffd35e', '#d98a2b'))}` +
    `${oval(354, 15, 13, 13, lit('#fff6cf', '#ffd35e', '#d98a2b'))}</g>`);

const photo = paint(92, 104,
  `<g ${firm}>${bar(4, 4, 84, 96, 12, down('#c9b4f0', '#9b7fd6'))}</g>${bar(14, 14, 64, 76, 6, down('#ffe9cf', '#ffd3b8'))}` +
    `${shape('M28 84L26 50L36 58Q46 54 56 58L66 50L64 84Q46 92 28 84Z', '#f6a04a')}${oval(39, 70, 3, 4, '#4a2a1e')}${oval(53, 70, 3, 4, '#4a2a1e')}${oval(46, 77, 3, 2, '#ee6a5c')}`);

const slipper = `<g ${cloth}>${shape('M8 44Q6 20 30 14Q54 10 60 34Q62 50 36 52Q12 54 8 44Z', lit('#fff6fb', '#f9c9da', '#e58fae'))}` +
    `${oval(20, 12, 6, 13, '#fbd9e5', 'transform="rotate(-14 20 12)"')}${oval(36, 9, 6, 13, '#fbd9e5', 'transform="rotate(8 36 9)"')}</g>${oval(22, 32, 2.6, 3.4, '#5a3a4a')}` +
    `${oval(38, 30, 2.6, 3.4, '#5a3a4a')}${oval(30, 37, 3, 2, '#ee6a5c')}`;
const slippers = paint(134, 70, `<g transform="translate(0 8)">${slipper}</g><g transform="translate(66 10)">${slipper}</g>`);

const can = paint(112, 130,
  `<g ${firm}>${shape('M10 22L22 116Q24 126 34 126H78Q88 126 90 116L102 22Z', gradient(['#bfe9f7', '#79bfe6', '#4f95cf'], { to: [1, 0.4] }))}</g>` +
    `${oval(56, 22, 47, 14, down('#2f5f86', '#5b9cc6'))}` +
    `<g ${metal}>${stroke('M9 22A47 14 0 1 0 103 22A47 14 0 1 0 9 22Z', 6, '#d7f1fb')}</g>${shape(star(56, 78, 18), '#fffbe6', 'opacity=".9"')}`);

/** As they lie about, folded or crumpled. */
export const folded: Pictures = { sheet, blanket, curtains };

/** As they are in their places. */
export const things: Pictures = {
  pillow, lamp, board, rod, photo, slippers, can, sheetSpread, blanketSpread, curtainsDrawn,
  teddy: emoji('teddy-bear', 112),
  clock: emoji('alarm-clock', 78),
  books: emoji('books', 104),
  plant: emoji('potted-plant', 108),
  towel: { ...props['cloth']!, width: 128, height: 118, markup: place(props['cloth']!, 0, 0, 0.72) },
};

const ball = (light: string, dark: string): string =>
  `<g ${firm}>${shape(rounded([[10, 22], [26, 6], [46, 8], [60, 22], [58, 44], [42, 60], [20, 56], [6, 42]], 0.25), lit('#ffffff', light, dark))}</g>` +
  stroke('M18 24L34 30L28 46M34 30L50 22M34 30L48 42M14 38L28 46', 3, dark, 'opacity=".6"');

/** For the bin. */
export const rubbish: Pictures = {
  paperBall: paint(66, 66, ball('#f3f0fa', '#b9b0d0')),
  sketch: paint(66, 66, ball('#dff0fb', '#8fb4d6')),
  carton: emoji('beverage-box', 84),
  wrapper: paint(88, 58,
    `<g ${firm}>${shape('M24 12H64L84 4L80 29L84 54L64 46H24L4 54L8 29L4 4Z', gradient(['#ffd97a', '#f79a4c', '#ee6a5c'], { to: [1, 1] }))}</g>` +
    `${bar(30, 18, 28, 22, 8, '#fffaf0', 'opacity=".9"')}${shape(star(44, 29, 8), '#ee6a5c')}`),
};


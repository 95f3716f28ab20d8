import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, colour, down, glow, lit, paint, relief, softShadow, star } from '../../../../art/style';

const soft = relief({ depth: 5, light: '#ffffff 0.6', dark: '#5a2a14 0.35' });
const thin = relief({ depth: 2.5, light: '#ffffff 0.7', dark: '#5a2a14 0.35' });
const medium = (name: string, size: number): Picture => ({ ...emoji(name, size), density: 1.4 });

/** Earth with grass on it, and a pavement: side by side they make a ground of any width. */
const ground = paint(240, 500, `${bar(0, 10, 240, 490, 0, down('#d9a06a', '#b8744a', '#9a5c3a'))}` +
  `${many([[40, 90], [150, 130], [96, 190], [200, 80], [30, 260], [170, 300], [90, 380]], ([x, y]) => oval(x!, y!, 13, 8, '#a9643e', 'opacity=".5"'))}` +
  `${bar(0, 0, 240, 34, 0, down('#a8dc7a', '#74bb55'))}${many(range(8), (index) => oval(15 + index * 30, 34, 17, 11, '#74bb55'))}${bar(0, 0, 240, 7, 0, '#c9f09a')}`, 1);
const floor = paint(240, 500, `${bar(0, 0, 240, 500, 0, down('#f0d3b8', '#d3a888'))}${bar(0, 0, 240, 14, 0, '#fff0dc')}` +
  many(range(9), (row) => many(range(4), (index) => bar(4 + index * 80 - (row % 2) * 40, 24 + row * 52, 72, 44, 8, '#fbe3cb', 'opacity=".5"'))), 0.8);

/** Of the pit: the deeper, the darker. */
const hole = paint(60, 120, bar(0, 0, 60, 120, 0, down('#9a6242', '#5a3224', '#3a1e18')) + bar(0, 0, 60, 6, 0, '#6a3a26', 'opacity=".6"'), 0.5);

const trunk = paint(150, 560, `<g ${soft}>${shape('M30 560C44 420 40 160 36 0H116C112 180 110 420 136 560Z', across('#a9683e', '#d9985f', '#b8754a'))}</g>` +
  many([60, 150, 250, 350, 450], (y, index) => stroke(`M${54 + (index % 2) * 22} ${y}q10 26 0 54`, 6, '#8a4f2c', 'opacity=".5"')), 1);
const crown = paint(460, 260, `<g ${relief({ depth: 10, light: '#eaffc4 0.7', dark: '#2f6a36 0.35' })}>` +
  `${many([[230, 130, 150, 110], [110, 160, 100, 80], [350, 160, 100, 80], [170, 84, 90, 70], [300, 84, 90, 70]], ([x, y, rx, ry]) =>
  oval(x!, y!, rx!, ry!, lit('#c4ec94', '#86c95f', '#5aa84c')))}</g>`, 0.8);

const ears = (hue: string): string => shape('M22 62L34 8L74 40ZM138 62L126 8L86 40Z', hue) + shape('M34 50L40 24L60 40ZM126 50L120 24L100 40Z', '#ffd0c4');
/** A cat's house with a round door; `lamp` shows whether somebody opens. */
const house = (hue: readonly [string, string, string], door: string): Picture =>
  paint(160, 170, `<g ${softShadow({ y: 4, soft: 4 })}><g ${soft}>${ears(hue[2])}${bar(10, 36, 140, 128, 34, lit(...hue))}</g></g>${oval(80, 112, 44, 48, hue[2])}${door}`, 1.4);
const eyes = `${oval(62, 104, 10, 12, '#ffe27a')}${oval(98, 104, 10, 12, '#ffe27a')}${oval(63, 104, 3.4, 9, '#2a1a20')}${oval(97, 104, 3.4, 9, '#2a1a20')}`;

const gold = (inner: string, hue: readonly [string, string, string]): Picture =>
  paint(110, 110, `<g ${softShadow({ y: 4, soft: 3 })}><g ${soft}>${bar(5, 5, 100, 100, 18, lit(...hue))}</g></g>` +
    `${many([[20, 20], [90, 20], [20, 90], [90, 90]], ([x, y]) => oval(x!, y!, 5, 5, hue[2]))}${inner}`, 1.4);

const board = (width: number, height: number, hues: readonly [string, string]): Picture =>
  paint(width, height, `<g ${softShadow({ y: 5, soft: 5 })}><g ${soft}>${bar(8, 6, width - 16, height - 20, 26, down(...hues))}</g></g>`, 1);

const arrow = (d: string): Picture => paint(150, 150, `<g opacity=".88"><g ${softShadow({ y: 4, soft: 4 })}><g ${thin}>${oval(75, 72, 66, 66, lit('#fffdf6', '#fff0d8', '#f2d3ac'))}</g></g>` +
  `${stroke(d, 17, colour.coral)}</g>`, 1.3);

export const stages: Pictures = {
  ground, floor, hole, trunk, crown,
  eagle: medium('eagle', 120),
  stone: medium('rock', 104),
  /** It waits for whoever jumps. */
  cloud: paint(160, 120, `<g ${thin}>${shape('M74 78L64 104H78L70 118L98 92H84L92 78Z', '#ffc93a')}</g><g ${soft}>` +
    `${many([[50, 52, 36, 30], [110, 52, 36, 30], [80, 38, 36, 32], [80, 60, 56, 26]], ([x, y, rx, ry]) =>
    oval(x!, y!, rx!, ry!, lit('#b9a9d8', '#8a78b4', '#5f4f8c')))}</g>${stroke('M48 36l18 9M112 36l-18 9', 6, '#3a2a54')}${oval(60, 54, 6, 7, '#ffffff')}${oval(100, 54, 6, 7, '#ffffff')}` +
    `${oval(61, 55, 3, 4, '#3a2a54')}${oval(99, 55, 3, 4, '#3a2a54')}${stroke('M70 71q10 -8 20 0', 5, '#3a2a54')}`, 1.4),
  cactus: medium('cactus', 92),
  signpost: paint(190, 210, `<g ${thin}>${bar(86, 80, 18, 130, 7, across('#d9985f', '#a9683e'))}</g><g ${softShadow({ y: 4, soft: 3 })}><g ${soft}>` +
    `${shape('M12 14H146L182 54L146 94H12Q4 94 4 86V22Q4 14 12 14Z', down('#ffe3ae', '#f2b96e'))}</g></g>`, 1.3),
  nest: paint(150, 150, `<g ${soft}>${oval(75, 75, 70, 70, lit('#c98a56', '#8a5230', '#5a3018'))}${oval(75, 78, 54, 56, '#3a2018')}</g>` +
    `${oval(75, 78, 54, 56, glow('#ffdf8a 0.9', '#ffb84a 0.35', '#ffb84a 0'))}` +
    `${place(emoji('red-heart', 40), 55, 60)}`, 1.2),
  boxFull: gold(`${shape(star(55, 55, 30), '#fff6c8')}`, ['#fff0a0', '#ffc93a', '#e08a1e']),
  boxOpen: gold(`${oval(55, 55, 22, 22, '#c98a3a', 'opacity=".5"')}`, ['#f6dca0', '#dfae62', '#b07a3a']),
  door: paint(150, 220, `<g ${softShadow({ y: 4, soft: 4 })}><g ${soft}>${bar(6, 6, 138, 210, 22, down('#7fd6d0', '#3aa9ae'))}</g></g>${bar(26, 60, 98, 60, 12, '#dff6f4', 'opacity=".6"')}` +
    `${bar(26, 132, 98, 66, 12, '#23808c', 'opacity=".35"')}` +
    `<g ${thin}>${oval(118, 128, 9, 9, '#ffe27a')}</g>`, 1.2),
  houseTaken: house(['#d9c4f4', '#a98ae0', '#7a5ab8'], `${oval(80, 114, 36, 40, '#2a1a34')}${eyes}`),
  houseShut: house(['#ffd0a8', '#ff9d62', '#d96a3a'], `${oval(80, 114, 36, 40, lit('#f6c48e', '#c9824e'))}${oval(104, 116, 5, 5, '#ffe27a')}`),
  houseOpen: house(['#ffd0a8', '#ff9d62', '#d96a3a'], `${oval(80, 114, 36, 40, '#5a3018')}${oval(80, 118, 36, 40, glow('#fff0a0', '#ffd35a 0.8', '#ffb84a 0.2'))}`),
  banner: board(560, 110, ['#fffaf0', '#ffe9cf']),
  popUp: board(520, 300, ['#fff7ea', '#ffe1c2']),
  go: paint(130, 130, `<g ${soft}>${oval(65, 65, 58, 58, lit('#c9f09a', '#74bb55', '#3f8f45'))}</g>${shape('M50 38Q50 32 56 35L92 60Q97 65 92 70L56 95Q50 98 50 92Z', '#ffffff')}`, 1.3),
  hand: medium('backhand-index-pointing-up', 96),
  gift: medium('wrapped-gift', 150),
  cross: medium('cross-mark', 110),
  bowl: paint(120, 74, `${many([[40, 26], [60, 20], [80, 26], [52, 30], [70, 30]], ([x, y]) => `<g ${thin}>${oval(x!, y!, 13, 10, lit('#f0b078', '#c9743a', '#8a4a20'))}</g>`)}` +
    `<g ${soft}>${shape('M8 32H112L102 62Q100 70 90 70H30Q20 70 18 62Z', down('#ff9d7e', '#ea5c58'))}</g>${oval(60, 50, 9, 7, '#fff3e6')}`, 1.4),
  fish: paint(150, 90, `<g ${soft}>${oval(75, 66, 68, 18, lit('#ffffff', '#e9f2f8', '#b9cede'))}</g>${place(emoji('fish', 92), 28, -8)}`, 1.4),
  left: arrow('M88 42L54 72L88 102'),
  right: arrow('M62 42L96 72L62 102'),
  jump: arrow('M42 86L75 50L108 86'),
};

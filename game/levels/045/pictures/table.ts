import { draw, emoji, ownIds, place, type Picture, type Pictures } from '../../../../art/picture';
import { rooms } from '../../../../art/rooms';
import { across, colour, down, glow, gradient, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/tools/shapes';
import { turned } from '../../../gameform/storage/turned';

const body = relief({ depth: 5, light: '#ffffff 0.7', dark: '#7a3b1e 0.35' });
const thin = relief({ depth: 2.5, light: '#ffffff 0.8', dark: '#7a3b1e 0.3' });

/** Only its upper edge shows behind the table: the fence stands there, and the trees look over it. */
const GARDEN = { scale: 0.5, up: 186 };
const half = place(rooms['garden']!, 0, -GARDEN.up, GARDEN.scale);
const bush = (x: number): string => many([[-58, 34, 40], [58, 32, 42], [-22, 10, 44], [26, 8, 42]] as const, ([dx, dy, r]) => oval(x + dx, 82 + dy, r, r, '#b3d89a')) + bar(x - 96, 110, 192, 80, 30, '#b3d89a') + many([[-50, 20], [4, -8], [48, 26], [-8, 34]] as const, ([dx, dy]) => oval(x + dx, 82 + dy, 7, 7, '#ffd9d6') + oval(x + dx, 82 + dy, 3, 3, '#fdf0b8'));
const garden = paint(1700, 750, `<rect width="1700" height="750" fill="#b5d998"/>${half}<g transform="translate(1700 0) scale(-1 1)">${ownIds(half)}</g>${bush(630)}${bush(1070)}`, 1);

/** Stretched to the width of the screen. */
const boards = [0, 104, 208, 312, 416, 520, 624, 728];
const table = paint(320, 800,
  `${bar(0, 0, 320, 800, 0, down('#f8d3a6', '#efbf8b'))}${many(boards, (y, index) => bar(0, y, 320, 104, 0, index % 2 ? '#f3c798' : '#f7d2a5') + bar(0, y + 1, 320, 3, 0, '#fff1dc', 'opacity=".7"') + bar(0, y + 101, 320, 4, 0, '#b9783f', 'opacity=".4"') + bar(0, y + 34, 320, 2, 0, '#c98a52', 'opacity=".2"') + bar(0, y + 66, 320, 3, 0, '#c98a52', 'opacity=".14"'))}` +
    bar(0, 0, 320, 14, 0, down('#fff0d6', '#fbdcb2')), 1);

/** For the food that is still to be sorted. */
const paw = (x: number, y: number, turn: number, hue: string, size = 1): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${oval(0, 6, 11, 9, hue)}${many([[-14, -4], [-6, -12], [6, -12], [14, -4]] as const, ([dx, dy]) => oval(dx, dy, 4.5, 5.5, hue))}</g>`;
const pawMarks = many(range(13), (index) => paw(90 + index * 95, 126 + (index % 2 ? 34 : -26) + Math.round(Math.sin(index * 0.9) * 30), 72 + Math.round(Math.cos(index * 0.9) * 20), '#ffeadd', 1.5));
const checks = many(range(66), (index) => bar(4 + index * 20, 0, 10, 252, 0, colour.coral, 'opacity=".2"')) + many(range(12), (index) => bar(4, 8 + index * 20, 1312, 10, 0, colour.coral, 'opacity=".2"'));
const cloth = paint(1320, 262,
  `<g ${softShadow({ y: 3, soft: 3, opacity: 0.3 })}>${bar(4, 2, 1312, 250, 18, '#fff6ea')}</g><g clip-path="inset(2px 4px 10px 4px round 18px)">${checks}</g>${bar(24, 22, 1272, 210, 8, '#fff9f0')}${pawMarks}`, 1);

// ---- plates

const rim = { coral: ['#ffc0ae', '#f58a78'], teal: ['#b4ebe2', '#5cc3bd'], yellow: ['#ffeaa6', '#f6c04f'] } as const;

const plate = (width: number, height: number, hue: keyof typeof rim): Picture => {
  const [x, y] = [width / 2, height / 2];
  return paint(width + 16, height + 20,
    `<g transform="translate(8 4)"><g ${softShadow({ y: 4, soft: 3, opacity: 0.35 })}><g ${thin}>${oval(x, y, x - 1, y - 1, gradient([...rim[hue]], { to: [1, 1] }))}</g></g>` +
      `${oval(x, y, x - 9, y - 9, '#fffdf8')}${oval(x, y, x - 16, y - 16, down('#eadfd6', '#fffaf3'))}${oval(x, y + 2, x - 18, y - 18, '#fffaf2')}</g>`);
};

/** A wooden board with a handle, for all the fruit. */
const fruitBoard = paint(470, 254,
  `<g ${softShadow({ y: 5, soft: 4, opacity: 0.35 })}><g ${body}>${bar(8, 6, 454, 232, 44, gradient(['#e9a968', '#cf8445', '#b96c33'], { to: [1, 1] }))}</g></g>${bar(22, 18, 426, 206, 34, down('#f0ba7c', '#f8cf9b'))}${stroke('M40 64H430M60 122H410M40 180H430', 3, '#c98448', 'opacity=".3"')}`);

// ---- the grill

const coal = (x: number, y: number, size: number, hue: string): string => shape(`M${x - size} ${y + 4}L${x - size * 0.6} ${y - size * 0.7}L${x + size * 0.4} ${y - size * 0.8}L${x + size} ${y}L${x + size * 0.5} ${y + size * 0.8}L${x - size * 0.5} ${y + size * 0.7}Z`, hue);
const coals = range(60).map((index) => [30 + (index % 12) * 28 + (Math.floor(index / 12) % 2) * 13, 34 + Math.floor(index / 12) * 40 + ((index * 7) % 5) * 3, 15 + ((index * 5) % 4)] as const);
const flame = 'M0 -15C4 -7 11 -3 10 6C9 13 5 16 0 16S-9 13 -10 6C-10 1 -6 -1 -5 -6C-3 -4 -1 -8 0 -15Z';

const grill = paint(400, 322,
  `<g ${softShadow({ y: 7, soft: 6, opacity: 0.4 })}><g ${body}>${bar(10, 6, 380, 296, 34, down('#8d8496', '#5d5468', '#463e52'))}</g></g>${bar(22, 18, 356, 206, 22, '#2b2533')}` +
    `${many(coals, ([x, y, size], index) => coal(x, y, size, index % 3 ? '#40384a' : '#4d4458'))}${bar(22, 18, 356, 26, 22, down('#14101a 0.6', '#14101a 0'))}` +
    `<g ${thin}>${bar(22, 236, 356, 56, 24, gradient(['#ff9d7e', colour.coral, '#d94f52'], { to: [1, 1] }))}</g>`);

/** The same coals, hot. */
const embers = paint(356, 206,
  `${bar(0, 0, 356, 206, 22, glow('#ffb03a', '#ff7a2a', '#d8401e'))}${many(coals, ([x, y, size], index) => coal(x - 22, y - 18, size - 3, ['#ffd766', '#ff9a3a', '#ffbf4a'][index % 3]!))}`, 1);

const grate = paint(364, 214,
  `<g ${relief({ depth: 1.6, light: '#ffffff 0.8', dark: '#1a1420 0.5' })}>${many(range(9), (index) => bar(4, 12 + index * 23, 356, 6, 3, '#7b7188'))}${bar(2, 2, 8, 210, 4, '#a79fb2')}${bar(354, 2, 8, 210, 4, '#a79fb2')}</g>`);

/** Frames the skewers that belong together. */
const rack = paint(80, 80, `<rect x="5" y="5" width="70" height="70" rx="14" fill="none" stroke="#cfc6d8" stroke-width="5"/>`);

const knob = paint(88, 92,
  `<g ${softShadow({ y: 4, soft: 3, opacity: 0.5 })}><g ${body}>${oval(44, 42, 37, 37, lit('#ffffff', '#fff3e2', '#e9cdb2'))}</g></g><g ${thin}>${bar(36, 8, 16, 68, 8, across('#ffd2c4', '#f2a593'))}</g>${bar(41, 12, 6, 20, 3, colour.coralDark)}`);
const halo = paint(170, 170, `${oval(85, 85, 84, 84, glow('#fff3a8 0', '#fff3a8 0', '#ffe680 0.95', '#ffd04a 0.5', '#ffd04a 0'))}`, 1);
const flameMark = paint(30, 36, `<g transform="translate(15 18)">${shape(flame, '#fff0d0')}</g>`);
const pawMark = paint(40, 36, paw(20, 18, 0, '#ffcdbd'));

// ---- what makes a finished plate pretty

const lemonWedge = paint(44, 30, `<g ${thin}>${shape('M2 6H42C42 20 33 28 22 28S2 20 2 6Z', '#ffcf3d')}</g>${shape('M6 6H38C37 17 31 24 22 24S7 17 6 6Z', '#fff4b8')}${stroke('M22 8V21M13 8L17 19M31 8L27 19', 2.4, '#ffd95e')}`);

export const table45: Pictures = {
  garden,
  table,
  cloth,
  plateCoral: plate(126, 120, 'coral'),
  plateTeal: plate(126, 120, 'teal'),
  dishTeal: plate(216, 120, 'teal'),
  dishYellow: plate(216, 120, 'yellow'),
  fruitBoard,
  grill,
  embers,
  grate,
  rack,
  knob,
  halo,
  flameMark,
  pawMark,
  lemonWedge,
  sprig: turned(emoji('herb', 52), 10, 46, 48),
  flower: emoji('hibiscus', 46),
};

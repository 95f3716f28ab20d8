import { draw, emoji, ownIds, place, type Picture, type Pictures } from '../../../../art/picture';
import { rooms } from '../../../../art/rooms';
import { colour, down, gradient, inside, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { turned } from '../../../gameform/storage/turned';
import { paw } from './paw';

const body = relief({ depth: 5, light: '#ffffff 0.7', dark: '#7a3b1e 0.35' });
const thin = relief({ depth: 2.5, light: '#ffffff 0.8', dark: '#7a3b1e 0.3' });

/** Only its upper edge shows behind the table: the fence stands there, and the trees look over it. */
const GARDEN = { scale: 0.5, up: 186 };
const half = place(rooms['garden']!, 0, -GARDEN.up, GARDEN.scale);
const leaves = [[-58, 116, 40], [58, 114, 42], [-22, 92, 44], [26, 90, 42], [0, 140, 90]] as const;
const blossoms = [[-50, 102], [4, 74], [48, 108], [-8, 116]] as const;
const bush = (x: number): string =>
  many(leaves, ([dx, y, size]) => oval(x + dx, y, size, size, '#b3d89a')) + many(blossoms, ([dx, y]) => oval(x + dx, y, 7, 7, '#ffd9d6') + oval(x + dx, y, 3, 3, '#fdf0b8'));
const garden = paint(1700, 750, `<rect width="1700" height="750" fill="#b5d998"/>${half}<g transform="translate(1700 0) scale(-1 1)">${ownIds(half)}</g>${bush(630)}${bush(1070)}`, 1);

/** A strip of the table top, stretched to the width of the screen. */
const board = (y: number, index: number): string =>
  bar(0, y, 64, 104, 0, index % 2 ? '#f3c798' : '#f7d2a5') + bar(0, y + 1, 64, 3, 0, '#fff1dc', 'opacity=".7"') + bar(0, y + 101, 64, 4, 0, '#b9783f', 'opacity=".4"') +
  bar(0, y + 34, 64, 2, 0, '#c98a52', 'opacity=".2"') + bar(0, y + 66, 64, 3, 0, '#c98a52', 'opacity=".14"');
const tableTop = paint(64, 800, many(range(8).map((row) => row * 104), board) + bar(0, 0, 64, 14, 0, down('#fff0d6', '#fbdcb2')), 1);

/** For the food that is still to be sorted; the cat has been on it. */
const pawMarks = many(range(13), (index) => paw(90 + index * 95, 126 + (index % 2 ? 34 : -26) + Math.round(Math.sin(index * 0.9) * 30), 72 + Math.round(Math.cos(index * 0.9) * 20), '#ffeadd', 1.5));
const checks = many(range(66), (index) => bar(4 + index * 20, 0, 10, 252, 0, colour.coral, 'opacity=".2"')) +
  many(range(12), (index) => bar(4, 8 + index * 20, 1312, 10, 0, colour.coral, 'opacity=".2"'));
const cloth = paint(1320, 262,
  `<g ${softShadow({ y: 3, soft: 3, opacity: 0.3 })}>${bar(4, 2, 1312, 250, 18, '#fff6ea')}</g>` +
  `${inside('M22 2H1298Q1316 2 1316 20V234Q1316 252 1298 252H22Q4 252 4 234V20Q4 2 22 2Z', checks)}${bar(24, 22, 1272, 210, 8, '#fff9f0')}${pawMarks}`, 1);

// ---- plates

const rim = { coral: ['#ffc0ae', '#f58a78'], teal: ['#b4ebe2', '#5cc3bd'], yellow: ['#ffeaa6', '#f6c04f'] } as const;

const plate = (width: number, height: number, hue: keyof typeof rim): Picture => {
  const [x, y] = [width / 2, height / 2];
  return paint(width + 16, height + 20,
    `<g transform="translate(8 4)"><g ${softShadow({ y: 4, soft: 3, opacity: 0.35 })}><g ${thin}>${oval(x, y, x - 1, y - 1, gradient([...rim[hue]], { to: [1, 1] }))}</g></g>` +
      `${oval(x, y, x - 9, y - 9, '#fffdf8')}${oval(x, y, x - 16, y - 16, down('#eadfd6', '#fffaf3'))}${oval(x, y + 2, x - 18, y - 18, '#fffaf2')}</g>`);
};

/** For all the fruit and what else comes in pieces. */
const fruitBoard = paint(470, 254,
  `<g ${softShadow({ y: 5, soft: 4, opacity: 0.35 })}><g ${body}>` +
  `${bar(8, 6, 454, 232, 44, gradient(['#e9a968', '#cf8445', '#b96c33'], { to: [1, 1] }))}</g></g>` +
  `${bar(22, 18, 426, 206, 34, down('#f0ba7c', '#f8cf9b'))}${stroke('M40 64H430M60 122H410M40 180H430', 3, '#c98448', 'opacity=".3"')}`, 1.5);

// ---- what makes a finished plate pretty

const lemonWedge = paint(44, 30, `<g ${thin}>${shape('M2 6H42C42 20 33 28 22 28S2 20 2 6Z', '#ffcf3d')}</g>` +
  `${shape('M6 6H38C37 17 31 24 22 24S7 17 6 6Z', '#fff4b8')}${stroke('M22 8V21M13 8L17 19M31 8L27 19', 2.4, '#ffd95e')}`);

/** For whoever comes to eat. */
const setting = draw(230, 170, place(emoji('fork-and-knife-with-plate', 170), 0, 0) + place(emoji('tropical-drink', 104), 132, 0), 1.5);

export const table: Pictures = {
  garden,
  table: tableTop,
  cloth,
  plateCoral: plate(126, 120, 'coral'),
  plateTeal: plate(126, 120, 'teal'),
  dishTeal: plate(216, 120, 'teal'),
  dishYellow: plate(216, 120, 'yellow'),
  fruitBoard,
  setting,
  lemonWedge,
  sprig: turned(emoji('herb', 52), 10, 46, 48),
  flower: emoji('hibiscus', 46),
};

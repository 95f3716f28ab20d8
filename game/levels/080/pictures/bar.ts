import { emoji, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, blur, down, glow, gloss, lit, mirrored, paint, relief, softShadow } from '../../../../art/style';
import { BOARD, boards, cabinet, PITCH, post } from '../sizes';
import { drinks } from './drinks';

const { left, right, top, bottom, frame } = cabinet;
const ROOM = 12;
/** A box of the cabinet, given by its edges as they are seen from the middle of the screen. */
const box = (from: number, upper: number, to: number, lower: number, radius: number, fill: string, more = ''): string =>
  bar(from - left + ROOM, top - upper + ROOM, to - from, upper - lower, radius, fill, more);
const size = [right - left + 2 * ROOM, top - bottom + 2 * ROOM + 10] as const;

const body = relief({ depth: 6, light: '#ffe6c4 0.8', dark: '#5a2414 0.45' });
const edge = relief({ depth: 3, light: '#ffe9cc 0.85', dark: '#5a2414 0.45' });
const wood = down('#d08c5c', '#b06c42');
const hollow = (from: number, upper: number, to: number, lower: number): string =>
  box(from, upper, to, lower, 10, down('#f6d9bd', '#fbe6cf')) + box(from, upper, to, upper - 34, 10, down('#7a3b1e 0.3', '#7a3b1e 0'));
const [inner, outer] = [left + frame, right - frame];
const [upperBoard, middleBoard] = boards.shelves;
const rails = many(range(6), (index) => box(post.to - 4 + index * 100, upperBoard - BOARD + 2, post.to + 4 + index * 100, upperBoard - BOARD - 9, 4, '#a8623a'));
const cradles = many([0, 1, 2, 3], (row) => box(inner, boards.rack + PITCH * row + 7, post.from, boards.rack + PITCH * row, 3, wood));

const wineCabinet = paint(...size,
  `<g ${softShadow({ y: 8, soft: 7 })}><g ${body}>${box(left, top, right, bottom, 26, wood)}</g></g>` +
    hollow(inner, top - frame, post.from, boards.rack) + hollow(inner, boards.rack - BOARD, post.from, bottom + frame) +
    hollow(post.to, top - frame, outer, upperBoard) + hollow(post.to, upperBoard - BOARD, outer, middleBoard) + hollow(post.to, middleBoard - BOARD, outer, bottom + frame) +
    `<g ${edge}>${box(inner - 4, boards.rack, post.from + 4, boards.rack - BOARD, 5, wood)}${box(post.to - 4, upperBoard, outer + 4, upperBoard - BOARD, 5, wood)}` +
    `${box(post.to - 4, middleBoard, outer + 4, middleBoard - BOARD, 5, wood)}${cradles}${rails}</g>`, 1.3);

/** Warm light that falls from under a board. */
const shelfLight = paint(500, 130, shape('M10 0H490L500 130H0Z', down('#fff2a8 0.85', '#ffe9a0 0.28', '#ffe9a0 0')), 0.4);

/* A sign of bent tubes: a glass with a paw in it. */
const tubes = [
  ['M22 30H158L90 104ZM90 104V164M58 166H122', '#ff8fa8'],
  ['M112 20L132 -4', '#ffd96b'],
] as const;
const paw = oval(90, 64, 13, 10, 'currentColor') + many([[71, 48, 5], [83, 42, 5.5], [97, 42, 5.5], [109, 48, 5]], ([x, y, r]) => oval(x!, y!, r!, r! * 1.2, 'currentColor'));
const sign = (isLit: boolean): string => `<g transform="translate(10 16)">${isLit
  ? `<g ${blur(9)} opacity=".9">${many(tubes, ([d, hue]) => stroke(d, 20, hue))}<g color="#7ff0e2">${paw}</g></g>` +
    `${many(tubes, ([d, hue]) => stroke(d, 11, hue) + stroke(d, 5, '#ffffff'))}<g color="#c8fff6">${paw}</g>`
  : `${many(tubes, ([d]) => stroke(d, 11, '#c9a9b4') + stroke(d, 4, '#ecdde2'))}<g color="#c9a9b4">${paw}</g>`}</g>`;

const skin = ['#ffeedd', '#ffd7b8', '#f6b48e'] as const;
const soft = relief({ depth: 4, light: '#fff6e8 0.6', dark: '#c06e4a 0.4' });
const finger = (y: number, long: number): string => `<g ${relief({ depth: 2.5, light: '#fff6e8 0.7', dark: '#c06e4a 0.45' })}>${bar(48, y, long, 15, 7.5, lit(...skin))}</g>`;
/** An arm that holds up a glass, from behind the counter. */
const toast = paint(130, 330,
  `<g ${soft}>${shape('M52 158C46 190 44 220 40 330H106C104 230 100 196 92 158Z', lit(...skin))}${shape('M36 236Q70 250 108 236L116 330H28Z', down('#8fd6cf', '#4fa9ac'))}</g>` +
    `<g ${soft}>${bar(42, 116, 56, 56, 24, lit(...skin))}</g>` +
    `<g ${relief({ depth: 2.5, light: '#ffffff 0.95', dark: '#3a7fae 0.45' })} transform="translate(66 0)">` +
      `${shape(mirrored([32, 8], [44, 40, 36, 80, 0, 86]), across('#a8dcf6 0.8', '#eefaff 0.9', '#8fcbee 0.8'))}` +
    `${bar(-3.5, 84, 7, 84, 3, '#c4e8fa')}${oval(0, 170, 26, 5, '#c4e8fa')}</g>` +
    `<g transform="translate(66 0)">${shape(mirrored([35, 34], [37, 58, 28, 78, 0, 81]), lit('#ff9f9f', '#e5374f', '#b81f45'))}${oval(0, 34, 35, 6, '#ff8f98')}` +
      `${gloss(-22, 50, 4, 16, { turn: 8, opacity: 0.9 })}</g>` +
    `<g ${relief({ depth: 2.5 })}>${oval(96, 22, 11, 11, lit('#ff8f8f', '#d9304a'))}</g>${stroke('M97 12Q100 0 110 -2', 3, '#5fae5a')}` +
    finger(114, 40) + finger(129, 43) + finger(144, 40) + finger(158, 34), 1.6);

const { redWine, champagne, rose, wineGlass } = drinks;
const peeping = [[redWine!, 44, -12], [champagne!, 88, 4], [wineGlass!, 138, -4], [rose!, 190, 14]] as const;

export const barPictures: Pictures = {
  wineCabinet,
  shelfLight,
  sign: paint(200, 200, sign(false), 1),
  signLit: paint(200, 200, sign(true), 1),
  toast,
  milk: { ...emoji('glass-of-milk', 84), density: 1.6 },
  roomLight: paint(400, 300, oval(200, 150, 200, 150, glow('#fff0a0 0.75', '#ffe9a0 0.3', '#ffe9a0 0')), 0.3),
  bottlesPeep: paint(240, 110, many(peeping, ([{ width, markup }, x, turn]) =>
    `<g transform="translate(${x - width / 2} 12) rotate(${turn} ${width / 2} 90)">${markup}</g>`), 1.6),
};

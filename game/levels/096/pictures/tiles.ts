import { dyed, emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { bar, oval } from '../../../../art/shapes';
import { down, glow, gloss, paint, relief, softShadow } from '../../../../art/style';
import { kinds } from '../kinds';
import { TILE } from '../places';

const { width, height } = TILE;
const [W, H] = [width + 8, height + 12];

/** A thick tile of white wood; each kind gives it a breath of its own colour. */
const tile = paint(
  W,
  H,
  `<g ${softShadow({ y: 4, soft: 3, opacity: 0.34 })}>${bar(4, 12, width, height - 4, 25, down('#d9c3a4', '#b9977a'))}</g>` +
    `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#b08a66 0.35' })}>${bar(4, 2, width, height - 5, 25, down('#ffffff', '#f7f1e8'))}</g>` +
    `${bar(13, 10, width - 18, height - 21, 18, '#ffffff', 'opacity=".55"')}${gloss(30, 13, 17, 4, { turn: -6, opacity: 0.9 })}`,
);

const SIZE = 84;
const ICON = 80;
/** Its shadow lies on the tile. */
const thing = (picture: Picture): Picture =>
  paint(SIZE, SIZE + 4, `<g ${softShadow({ y: 2, soft: 1.5, opacity: 0.25 })}>${place(picture, (SIZE - ICON) / 2, 1, ICON / picture.width)}</g>`);

const things: Pictures = Object.fromEntries(
  kinds.map(({ icon, turn = 0 }, kind) => [`thing${kind}`, thing(turn ? dyed(emoji(icon, 96), turn) : emoji(icon, 96))]),
);

/** What the last three become. */
const shineBehind = paint(420, 420, oval(210, 210, 205, 205, glow('#fffbe6 0.95', '#fff1bd 0.5', '#ffe9a8 0')), 0.5);

export const tilePictures: Pictures = { tile, ...things, shineBehind };

import { resize, type Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { bag } from '../../../art/props/bag';
import { sandpaper } from '../../../art/props/sandpaper';
import { rooms } from '../../../art/rooms';
import { many, shape, stroke } from '../../../art/shapes';
import { paint } from '../../../art/style';
import { doorPictures } from './pictures/door';
import { radishPictures } from './pictures/radishes';

const seed = (turn: number): string => `<g transform="rotate(${turn})">${shape('M0 -20C13 -8 13 11 0 20C-13 11 -13 -8 0 -20Z', '#4a3a3a')}` +
  `${shape('M-3 -10V10M4 -9V8', 'none', 'stroke="#f3ead8" stroke-width="3"')}</g>`;
/** The brush's bristles where they have been in a pot. */
const dipped = (light: string, hue: string) => resize(paint(154, 154, `<g transform="translate(7 7) rotate(-45)">` +
  `${shape('M0 -4C14 6 21 24 17 42Q11 34 6 44Q0 34 -5 45Q-11 36 -17 42C-21 24 -14 6 0 -4Z', hue)}${stroke('M6 8C11 16 13 24 12 31', 4, light, 'opacity=".9"')}</g>`), 0.84);

export default {
  livingRoom: rooms['livingRoomAtDusk']!,
  ...doorPictures,
  ...radishPictures,
  胶水: art('glue', 0.7),
  磨砂纸: sandpaper,
  毛笔: art('brushSmall', 0.84),
  瓜子: resize(bag('#8fd070', many([[-17, 6, -24], [17, 8, 20], [0, 32, 80]] as const, ([x, y, turn]) => `<g transform="translate(${x} ${y})">${seed(turn)}</g>`)), 0.82),
  刮刀: art('scraper', 0.7),
  铲子: art('trowel', 0.71),
  铅笔: art('eyebrowPencil', 0.82),
  dipped颜料3: dipped('#ffb3bb', '#e8455e'),
  dipped颜料6: dipped('#ffffff', '#f3eddc'),
  dipped颜料11: dipped('#ecc08e', '#c6803f'),
  seed: paint(20, 28, `<g transform="translate(10 14) scale(.62)">${seed(0)}</g>`),
} satisfies Pictures;

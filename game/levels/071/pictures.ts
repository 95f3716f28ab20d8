import { resize, type Pictures } from '../../../art/picture';
import { props } from '../../../art/props';
import { bag } from '../../../art/props/bag';
import { sandpaper } from '../../../art/props/sandpaper';
import { rooms } from '../../../art/rooms';
import { many, oval, shape } from '../../../art/shapes';
import { paint } from '../../../art/style';
import { doorPictures } from './pictures/door';
import { radishPictures } from './pictures/radishes';

const art = (name: string, scale: number) => resize(props[name]!, scale);
const seed = (turn: number): string => `<g transform="rotate(${turn})">${shape('M0 -20C13 -8 13 11 0 20C-13 11 -13 -8 0 -20Z', '#4a3a3a')}` +
  `${shape('M-3 -10V10M4 -9V8', 'none', 'stroke="#f3ead8" stroke-width="3"')}</g>`;
const drop = (hue: string) => paint(30, 30, oval(15, 15, 12, 12, hue));

export default {
  livingRoom: rooms['livingRoomAtDusk']!,
  ...doorPictures,
  ...radishPictures,
  胶水: art('glue', 0.78),
  磨砂纸: sandpaper,
  毛笔: art('brushSmall', 0.95),
  瓜子: bag('#8fd070', many([[-17, 6, -24], [17, 8, 20], [0, 32, 80]] as const, ([x, y, turn]) => `<g transform="translate(${x} ${y})">${seed(turn)}</g>`)),
  刮刀: art('scraper', 0.78),
  铲子: art('trowel', 0.8),
  铅笔: art('eyebrowPencil', 0.92),
  red: drop('#e8455e'),
  white: drop('#f3eddc'),
  brown: drop('#d2935a'),
  seed: paint(20, 28, `<g transform="translate(10 14) scale(.62)">${seed(0)}</g>`),
} satisfies Pictures;

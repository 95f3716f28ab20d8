import { dyed, type Picture, type Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { flat, solid, steel, tool } from '../../../art/props/prop';
import { bar, many, range, shape } from '../../../art/shapes';
import { down, inside, paint } from '../../../art/style';
import { blackheadPictures } from '../../gameform/care/pictures/spots';
import { armpitPictures } from './pictures/armpit';

const razor = tool(150, 150, { tip: [34, 34], turn: -45 },
  solid(bar(-8, 26, 16, 104, 8, down('#ff9d7e', '#e8625f')), 4),
  solid(shape('M-34 -8H34L28 26H-28Z', '#fffaf0'), 4),
  flat(many(range(3), (index) => bar(-28, -2 + index * 7, 56, 3, 1.5, '#8f86a3'))),
  solid(bar(-34, -12, 68, 7, 3, steel), 1.5)).picture;

const tissue = tool(150, 130, { tip: [75, 60] },
  solid(shape('M-62 -34Q-20 -54 10 -40T64 -46Q54 -10 62 20T30 54Q-6 40 -30 54T-64 40Q-52 4 -62 -34Z', '#ffffff'), 4),
  flat(shape('M-40 -20Q0 -32 44 -24L40 -16Q0 -24 -38 -12ZM-44 16Q-4 4 40 14L40 22Q0 14 -42 24Z', '#dfe9f2', 'opacity=".7"'))).picture;

const lotion = art('lotion', 0.8);
/** Its pump goes down behind its shoulders when it is pressed. */
const half = (from: number, to: number): Picture => paint(lotion.width, lotion.height, inside(`M0 ${from}H152V${to}H0Z`, lotion.markup));

export default {
  bathroom: rooms['bathroom']!,
  ...armpitPictures,
  ...blackheadPictures,
  沐浴露: half(33, 152),
  pump: half(0, 37),
  海绵擦: art('sponge', 0.8),
  纸巾: tissue,
  刮毛刀: art('shaver', 0.78),
  剃毛刀: razor,
  圆针: art('extractor', 0.86),
  棉签: art('swab', 0.84),
  喷雾: dyed(art('sprayBottle', 0.72), 140),
} satisfies Pictures;

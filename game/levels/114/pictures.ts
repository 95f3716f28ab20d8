import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { sheepPictures } from './pictures/sheep';

export default {
  barn: rooms['barn']!,
  ...sheepPictures,
  梳子: art('comb', 0.8),
  花洒: art('shower', 0.7),
  沐浴露: art('lotion', 0.7),
  刷子: art('scrubbingBrush', 0.78),
  吹风机: art('hairDryer', 0.74),
  剪刀: art('scissors', 0.76),
  剪刀1: art('scissors1', 0.76),
  剪刀2: art('scissors2', 0.76),
  剃毛器: art('shaver', 0.78),
} satisfies Pictures;

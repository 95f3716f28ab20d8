import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { brushPictures } from './pictures/brush';
import { finds } from './pictures/finds';
import { things } from './pictures/things';

export default {
  dressingTable: rooms['dressingTableTop']!,
  ...things,
  ...brushPictures,
  ...finds,
  剪刀: art('scissors', 0.78),
  胶带: art('tape', 0.74),
  洗衣粉: art('soapPowder', 0.66),
  海绵擦: art('sponge', 0.76),
  抹布: art('cloth', 0.78),
  钩子: art('hook', 0.82),
  镊子: art('tweezers', 0.8),
  刷子: art('smallBrush', 0.8),
} satisfies Pictures;

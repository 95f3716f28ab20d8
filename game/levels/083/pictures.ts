import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { roomPictures, windowPictures } from './pictures/window';

export default {
  garden: rooms['garden']!,
  ...roomPictures,
  ...windowPictures,
  吹风机_1: art('hairDryer', 0.78),
  清洁液_2: art('sprayBottle', 0.68),
  海绵擦_3: art('sponge', 0.74),
  高压水枪_4: art('washerGun', 0.62),
  刷子_5: art('scrubbingBrush', 0.78),
  洗衣液_6: art('detergent', 0.66),
  抹布_7: art('cloth', 0.84),
} satisfies Pictures;

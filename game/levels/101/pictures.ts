import { halo } from '../../../art/light';
import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { legPictures } from './pictures/leg';
import { toolPictures } from './pictures/tools';

export default {
  bathroom: rooms['bathroom']!,
  rays: halo,
  ...legPictures,
  ...toolPictures,
  海绵擦_1: art('sponge', 0.8),
  身体乳_3: art('lotion', 0.8),
  刮刀_7: art('spatula', 0.95),
  碘酒棒_4: art('swab', 0.8),
  喷雾_6: art('sprayBottle', 0.69),
} satisfies Pictures;

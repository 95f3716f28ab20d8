import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { framePictures } from './pictures/frame';
import { nearPictures } from './pictures/near';
import { portraitPictures } from './pictures/portrait';

export default {
  workshop: rooms['workshop']!,
  ...portraitPictures,
  ...framePictures,
  ...nearPictures,
  鸡毛禅_1: art('featherDuster', 0.8),
  刷灰刷_2: art('brushFan', 0.78),
  刀_3: art('scraper', 0.8),
  胶水_5: art('glue', 0.78),
  刷水胶刷_6: art('brushSmall', 0.95),
  棉花_8: art('swab', 0.9),
  刷水胶刷_9: art('brushBig', 0.8),
  清漆_10: art('sprayBottle', 0.7),
} satisfies Pictures;

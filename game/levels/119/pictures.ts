import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { toiletPictures } from './pictures/toilet';
import { toolPictures } from './pictures/tools';

export default {
  bathroom: rooms['bathroom']!,
  ...toiletPictures,
  ...toolPictures,
  清洁剂_1: art('sprayBottle', 0.58),
  刷子_2: art('scrubbingBrush', 0.7),
  花洒_3: art('shower', 0.56),
  铲子_7: art('scraper', 0.68),
  抹布_8: art('cloth', 0.68),
} satisfies Pictures;

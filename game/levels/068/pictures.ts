import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { carpetPictures } from './pictures/carpet';
import { cleanerPictures } from './pictures/cleaner';

export default {
  清洁剂: art('sprayBottle', 0.6),
  海绵擦: art('sponge', 0.66),
  刷子: art('smallBrush', 0.66),
  水枪: art('washerGun', 0.54),
  ...cleanerPictures,
  ...carpetPictures,
} satisfies Pictures;

import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { cardPictures } from './pictures/card';
import { gamePictures } from './pictures/game';

export default {
  desk: rooms['desk']!,
  刷子: art('brushFan', 0.7),
  清洁剂: art('sprayBottle', 0.6),
  小刷子: art('smallBrush', 0.7),
  花洒: art('shower', 0.62),
  吹风机: art('hairDryer', 0.7),
  电焊: art('torch', 0.72),
  ...cardPictures,
  ...gamePictures,
} satisfies Pictures;

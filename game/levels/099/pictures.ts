import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { casePictures } from './pictures/case';
import { nearPictures } from './pictures/near';

export default {
  desk: rooms['desk']!,
  ...casePictures,
  ...nearPictures,
  小刷子_2: art('brushSmall', 0.95),
  清洁液_4: art('tube', 0.82),
  毛巾_5: art('cloth', 0.82),
  刷子_6: art('smallBrush', 0.84),
  吹风机_7: art('hairDryer', 0.8),
} satisfies Pictures;

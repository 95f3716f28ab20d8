import type { Pictures } from '../../../art/picture';
import { over } from '../../../art/dirt';
import { note } from '../../../art/note';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { casePictures } from './pictures/case';
import { nearPictures } from './pictures/near';

const brush = art('brushSmall', 0.95);

export default {
  desk: rooms['desk']!,
  ...casePictures,
  ...nearPictures,
  note,
  小刷子_2: brush,
  crumbs: over(brush, { kind: 'crumbs', colour: '#8f7a66', covers: 0.5, size: 0.3, spares: [[104, 104, 52, 52]] }),
  清洁液_4: art('tube', 0.82),
  毛巾_5: art('cloth', 0.82),
  刷子_6: art('smallBrush', 0.84),
  吹风机_7: art('hairDryer', 0.8),
} satisfies Pictures;

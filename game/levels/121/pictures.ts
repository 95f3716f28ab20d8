import type { Pictures } from '../../../art/picture';
import { art, props } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { girlPictures } from './pictures/face';

export default {
  dressingRoom: rooms['dressingRoom']!,
  ...girlPictures,
  眼贴: props['eyePatch']!,
  睫毛膏: art('mascara', 0.85),
  镊子: art('tweezers', 0.8),
  卸妆巾: art('cloth', 0.8),
  挤痘针: art('needle', 0.85),
  毛巾: art('towel', 0.75),
  酒精棉片: art('cottonPad', 0.84),
  棉签: art('swab', 0.8),
} satisfies Pictures;

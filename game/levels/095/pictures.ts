import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { sandpaper } from '../../../art/props/sandpaper';
import { rooms } from '../../../art/rooms';
import { bagPictures } from './pictures/bag';
import { toolPictures } from './pictures/tools';

export default {
  dressingRoom: rooms['dressingRoom']!,
  ...bagPictures,
  ...toolPictures,
  清洁剂: art('sprayBottle', 0.72),
  刷子: art('scrubbingBrush', 0.8),
  酒精棉: art('cottonPad', 0.84),
  棉签: art('swab', 0.8),
  磨砂: sandpaper,
  抛光刷: art('polisher', 0.68),
  大刷子: art('brushBig', 0.8),
} satisfies Pictures;

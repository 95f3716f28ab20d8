import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { nearPictures } from './pictures/near';
import { phonePictures } from './pictures/phone';

export default {
  desk: rooms['deskTopInMorning']!,
  ...phonePictures,
  ...nearPictures,
  清洁勾: art('hook', 0.86),
  清洁刷: art('smallBrush', 0.8),
  小刷子: art('brushSmall', 0.92),
  吹风机: art('blower', 0.84),
  清洁剂: art('sprayBottle', 0.7),
  海绵: art('towel', 0.74),
  pad: art('sponge', 0.6),
} satisfies Pictures;

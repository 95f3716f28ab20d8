import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { wipes } from '../../../art/props/wipes';
import { rooms } from '../../../art/rooms';
import { mousePictures } from './pictures/mouse';
import { nearPictures } from './pictures/near';

export default {
  desk: rooms['deskTopInRain']!,
  ...mousePictures,
  ...nearPictures,
  ...wipes,
  清洁勾: art('hook', 0.84),
  小刷子: art('brushSmall', 0.95),
  喷雾: art('sprayBottle', 0.72),
  大刷子: art('brushBig', 0.8),
  牙刷: art('smallBrush', 0.82),
  针: art('needle', 0.9),
} satisfies Pictures;

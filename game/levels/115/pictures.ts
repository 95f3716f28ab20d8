import { dyed, type Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { mirrorPictures } from './pictures/mirror';
import { sandpaper } from '../../../art/props/sandpaper';

export default {
  livingRoom: rooms['livingRoomInSnow']!,
  ...mirrorPictures,
  清洁剂: art('sprayBottle', 0.72),
  砂纸: sandpaper,
  毛巾擦: art('cloth', 0.8),
  抛光膏: art('tube', 0.8),
  刷子: art('smallBrush', 0.8),
  光亮油: dyed(art('sprayBottle', 0.72), 215),
  水枪: art('washerGun', 0.7),
} satisfies Pictures;

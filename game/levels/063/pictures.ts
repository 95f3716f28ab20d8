import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { benchPictures } from './pictures/bench';
import { showPictures } from './pictures/shows';
import { tvPictures } from './pictures/tv';

export default {
  livingRoom: rooms['livingRoomInRain']!,
  清洁剂: art('sprayBottle', 0.6),
  海绵擦: art('sponge', 0.66),
  刷子: art('smallBrush', 0.66),
  蓝光: art('torch', 0.6),
  ...tvPictures,
  ...benchPictures,
  ...showPictures,
} satisfies Pictures;

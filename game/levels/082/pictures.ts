import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { basin } from '../../gameform/carpet/pictures/dirt';
import { guestPictures, roomPictures } from './pictures/guests';
import { sofaPictures } from './pictures/sofa';

export default {
  lounge: rooms['lounge']!,
  鸡毛掸子: art('featherDuster', 0.76),
  清洁剂: art('sprayBottle', 0.7),
  打磨机: art('polisher', 0.68),
  海绵擦: art('sponge', 0.8),
  吸尘器: art('vacuumNozzle', 0.68),
  铲子: art('scraper', 0.78),
  笔: art('brushSmall', 0.9),
  basin: { ...basin, density: 0.7 },
  ...sofaPictures,
  ...guestPictures,
  ...roomPictures,
} satisfies Pictures;

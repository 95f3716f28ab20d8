import { dyed, type Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { bagPictures } from './pictures/bag';
import { digPictures } from './pictures/dig';
import { stonePictures } from './pictures/stone';

export default {
  desert: rooms['desert']!,
  ...digPictures,
  ...bagPictures,
  ...stonePictures,
  大锤子_1: art('sledge', 0.76),
  小刷子_2: art('brushSmall', 0.9),
  铲子_3: art('trowel', 0.8),
  小锤子_4: art('hammer', 0.66),
  大刷子_5: art('brushFan', 0.74),
  清洁剂_6: art('sprayBottle', 0.66),
  海绵_7: art('sponge', 0.74),
  海绵_8: art('towel', 0.7),
  pad: dyed(art('cloth', 0.62), 150),
} satisfies Pictures;

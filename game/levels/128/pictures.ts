import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { wipes } from '../../../art/props/wipes';
import { rooms } from '../../../art/rooms';
import { casePictures } from './pictures/case';
import { thingPictures } from './pictures/things';

export default {
  bedroom: rooms['bedroom']!,
  ...casePictures,
  ...thingPictures,
  胶带: art('tape', 0.74),
  ...wipes,
} satisfies Pictures;

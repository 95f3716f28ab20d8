import { resize, type Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { findings, keyboardPictures } from './pictures/keyboard';
import { toolPictures } from './pictures/tools';

export default {
  desk: rooms['deskTop']!,
  ...keyboardPictures,
  ...findings,
  鸡毛刷子: art('featherDuster', 0.84),
  清洁剂: art('sprayBottle', 0.72),
  毛刷子: art('scrubbingBrush', 0.8),
  抹布: art('cloth', 0.8),
  镊子: art('tweezers', 0.9),
  气球: resize(toolPictures['气球']!, 0.84),
  小刀1: art('scraper', 0.84),
  抹布1: resize(toolPictures['抹布1']!, 0.8),
} satisfies Pictures;

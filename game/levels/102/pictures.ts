import { resize, type Pictures } from '../../../art/picture';
import { fires, utensils } from '../../../art/kitchen';
import { machines } from '../../../art/props/machines';
import { rooms } from '../../../art/rooms';
import { grubPictures } from './pictures/grubs';
import { thingPictures } from './pictures/things';

export default {
  grove: rooms['grove']!,
  ...grubPictures,
  ...thingPictures,
  ...fires,
  knife: resize(utensils['cleaver']!, 0.9),
  tongs: resize(utensils['tongs']!, 0.9),
  shower: resize(machines['shower']!.picture, 0.9),
} satisfies Pictures;

import { resize, type Pictures } from '../../../art/picture';
import { bigBowl, bottle, bowl, ovens, saucer, swirl, utensils } from '../../../art/kitchen';
import { rooms } from '../../../art/rooms';
import { cakePictures } from './pictures/cakes';
import { kitchenPictures } from './pictures/kitchen';

const held = (name: string, scale = 0.9) => resize(utensils[name]!, scale);

export default {
  worktop: rooms['worktop']!,
  ...ovens,
  ...cakePictures,
  ...kitchenPictures(cakePictures['lotusBaked']!),
  bigBowl: bigBowl('coral', '#fff7ea'),
  bowl: bowl('teal'),
  saucer: saucer(),
  marbled: swirl('#fff6c0', '#f28a1e', '#ffe27a', '#e8a52e'),
  clumps: swirl('#ffffff', '#ffe9b8', '#fff6e0', '#f0b04a'),
  oilBottle: resize(bottle({ holds: '#f7c53a' }), 0.9),
  whisk: held('whisk'),
  spoon: held('woodenSpoon'),
  pin: resize(utensils['rollingPin']!, 1.1),
  knife: held('cleaver'),
} satisfies Pictures;

import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { withPlaces } from '../../gameform/storage/thing-pictures';
import { kitchenPictures } from './pictures/kitchen';
import { fixtures, leftovers, things } from './pictures/things';

/** The colours of an empty place on tiles. */
const ON_TILES = ['#5f9098', '#2a5a66'] as const;

export default {
  ...kitchenPictures,
  ...withPlaces({ ...fixtures, ...things }, ON_TILES),
  ...leftovers,
  清洁剂: art('sprayBottle', 0.6),
  海绵擦: art('sponge', 0.7),
} satisfies Pictures;

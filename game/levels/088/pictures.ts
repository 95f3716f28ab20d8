import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { basketPictures, tableTop } from '../../gameform/storage/furniture';
import { withShadows } from '../../gameform/storage/thing-pictures';
import { shop } from './pictures/shop';
import { snackPlaces, snacks, tin } from './pictures/snacks';

export default {
  shop: rooms['shop']!,
  counter: tableTop(['#fbe0c0', '#f2c79c', '#dda877'], '#8a4a1e'),
  ...shop,
  ...basketPictures,
  ...snackPlaces,
  ...withShadows({ ...snacks, tin }),
} satisfies Pictures;

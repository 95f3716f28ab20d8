import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { withPlaces, withShadows } from '../../gameform/storage/thing-pictures';
import { accessories } from './pictures/accessories';
import { book, boxes, openBoxes } from './pictures/boxes';
import { clothes, hanger } from './pictures/clothes';
import { bedroom } from './pictures/wardrobe';

const things = { ...clothes, ...accessories, ...boxes };

export default { room: rooms['bedroom']!, ...bedroom, hanger, ...withPlaces(things), ...withShadows({ book }), ...openBoxes } satisfies Pictures;

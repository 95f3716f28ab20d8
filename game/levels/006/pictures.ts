import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { places, withPlaces } from '../../gameform/storage/thing-pictures';
import { books } from './pictures/books';
import { corner } from './pictures/corner';
import { deskThings, fullCup, pens } from './pictures/desk-things';

export default { room: rooms['study']!, ...corner, ...withPlaces({ ...deskThings, ...pens, ...books }), ...places({ fullCup }) } satisfies Pictures;

import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { places } from '../../gameform/storage/thing-pictures';
import { countryside } from './pictures/hills';
import { jewelCase, jewels } from './pictures/jewels';
import { people } from './pictures/star';
import { toolPictures } from './pictures/tools';

export default {
  dressingRoom: rooms['dressingRoom']!, ...people, ...jewels, jewelCase, ...places({ ...jewels, lensPiece: people['lensPiece']! }), ...toolPictures, ...countryside,
} satisfies Pictures;

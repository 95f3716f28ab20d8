import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { ladysPictures, sneakerPictures } from './pictures/shoes';
import { shopPictures } from './pictures/shop';

export default { shop: rooms['shop']!, ...shopPictures, ...sneakerPictures, ...ladysPictures } satisfies Pictures;

import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { ballPictures } from './pictures/ball';
import { scenePictures } from './pictures/scenes';

export default { garden: rooms['garden']!, bathroom: rooms['bathroom']!, ...ballPictures, ...scenePictures } satisfies Pictures;

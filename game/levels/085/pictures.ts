import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { bellyPictures } from './pictures/belly';
import { toolPictures } from './pictures/tools';

export default { bedroom: rooms['bedroom']!, ...bellyPictures, ...toolPictures } satisfies Pictures;

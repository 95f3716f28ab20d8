import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { backPictures } from './pictures/back';
import { toolPictures } from './pictures/tools';

export default { bathroom: rooms['bathroom']!, ...backPictures, ...toolPictures } satisfies Pictures;

import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { fanPictures } from './pictures/fan';
import { toolPictures } from './pictures/tools';

export default { bedroom: rooms['bedroom']!, ...fanPictures, ...toolPictures } satisfies Pictures;

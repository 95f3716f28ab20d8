import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { cowPictures } from './pictures/cow';
import { hoofPictures } from './pictures/hoof';
import { toolPictures } from './pictures/tools';

export default { barn: rooms['barn']!, ...cowPictures, ...hoofPictures, ...toolPictures } satisfies Pictures;

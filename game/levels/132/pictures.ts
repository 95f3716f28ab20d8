import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { memories } from './pictures/memories';
import { clothes, people } from './pictures/people';
import { toolPictures } from './pictures/tools';

export default { bedroom: rooms['bedroom']!, ...people, ...toolPictures, ...clothes, ...memories } satisfies Pictures;

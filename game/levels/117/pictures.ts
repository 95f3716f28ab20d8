import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { garden } from './pictures/garden';
import { heroine } from './pictures/heroine';
import { toolPictures } from './pictures/tools';

export default { dressingRoom: rooms['dressingRoom']!, garden, ...heroine, ...toolPictures } satisfies Pictures;

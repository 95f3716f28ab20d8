import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { bathPictures } from './pictures/bath';
import { catPictures } from './pictures/cat';
import { toolPictures } from './pictures/tools';

export default { bathroom: rooms['bathroom']!, ...bathPictures, ...catPictures, ...toolPictures } satisfies Pictures;

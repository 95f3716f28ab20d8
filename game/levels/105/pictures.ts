import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { mouthPictures } from './pictures/mouth';
import { toolPictures } from './pictures/tools';

export default { beautyParlour: rooms['beautyParlour']!, ...mouthPictures, ...toolPictures } satisfies Pictures;

import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { ladyPictures, wished } from './pictures/lady';
import { onHead } from './pictures/on-head';
import { toolPictures } from './pictures/tools';

export default { beautyParlour: rooms['beautyParlour']!, ...ladyPictures, ...onHead, ...toolPictures(wished) } satisfies Pictures;

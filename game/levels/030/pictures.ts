import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { ladyPictures } from './pictures/hair';
import { toolPictures } from './pictures/tools';

export default { beautyParlour: rooms['beautyParlour']!, ...ladyPictures, ...toolPictures(ladyPictures['造型正']!) } satisfies Pictures;

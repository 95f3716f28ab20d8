import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { casePictures } from './pictures/case';
import { powderPictures } from './pictures/powder';
import { toolPictures } from './pictures/tools';

export default { dressingRoom: rooms['dressingRoom']!, ...casePictures, ...powderPictures, ...toolPictures } satisfies Pictures;

import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { shoePictures } from './pictures/shoes';
import { workshopPictures } from './pictures/workshop';

export default { kitchen: rooms['kitchen']!, ...workshopPictures, ...shoePictures } satisfies Pictures;

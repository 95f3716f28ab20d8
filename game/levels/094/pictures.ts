import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { tablePictures } from './pictures/table';
import { toolPictures } from './pictures/tools';

export default { workshop: rooms['workshop']!, ...tablePictures, ...toolPictures } satisfies Pictures;

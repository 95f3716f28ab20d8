import type { Pictures } from '../../../art/picture';
import { roomPictures } from './pictures/room';
import { tilePictures } from './pictures/tiles';

export default { ...roomPictures, ...tilePictures } satisfies Pictures;

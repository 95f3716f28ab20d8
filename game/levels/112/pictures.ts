import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { figurePictures, ornamentPictures } from './pictures/figure';
import { toolPictures } from './pictures/tools';

export default { worktop: rooms['worktop']!, ...figurePictures, ...ornamentPictures, ...toolPictures } satisfies Pictures;

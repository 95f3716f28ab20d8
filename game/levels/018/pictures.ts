import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { mat, tabletPictures } from './pictures/tablet';
import { toolPictures } from './pictures/tools';

export default { study: rooms['studyInRain']!, mat, ...tabletPictures, ...toolPictures } satisfies Pictures;

import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { careTools } from './pictures/care';
import { footPictures } from './pictures/foot';
import { sorePictures } from './pictures/sores';

export default { bathroom: rooms['bathroom']!, ...footPictures, ...sorePictures, ...careTools } satisfies Pictures;

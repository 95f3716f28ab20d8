import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { counterPictures } from './pictures/counter';
import { platePictures } from './pictures/plate';

export default { kitchen: rooms['kitchen']!, ...platePictures, ...counterPictures } satisfies Pictures;

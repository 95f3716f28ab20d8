import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { streams } from '../../gameform/kitchen/pictures/streams';
import { counterPictures } from './pictures/counter';
import { platePictures } from './pictures/plate';

export default { kitchen: rooms['kitchen']!, ...streams, ...platePictures, ...counterPictures } satisfies Pictures;

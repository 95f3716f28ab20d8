import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { carpetTools } from '../../gameform/carpet/pictures/tools';
import { bearPictures } from './pictures/bear';

export default { laundry: rooms['laundry']!, ...carpetTools, ...bearPictures } satisfies Pictures;

import type { Pictures } from '../../../art/picture';
import { boxPictures } from './pictures/box';
import { foodPictures } from './pictures/food';

export default { ...boxPictures, ...foodPictures } satisfies Pictures;

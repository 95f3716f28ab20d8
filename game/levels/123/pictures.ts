import type { Pictures } from '../../../art/picture';
import { cakePictures } from './pictures/cake';
import { leafPictures } from './pictures/leaves';

export default { ...cakePictures, ...leafPictures } satisfies Pictures;

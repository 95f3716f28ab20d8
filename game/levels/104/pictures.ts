import type { Pictures } from '../../../art/picture';
import { lotusPictures } from './pictures/lotus';
import { pastePictures } from './pictures/paste';
import { sealPictures } from './pictures/seal';

export default { ...lotusPictures, ...pastePictures, ...sealPictures } satisfies Pictures;

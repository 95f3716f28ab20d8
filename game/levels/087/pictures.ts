import type { Pictures } from '../../../art/picture';
import { fruitPictures } from './pictures/fruit';
import { pantryPictures } from './pictures/pantry';

export default { ...fruitPictures, ...pantryPictures } satisfies Pictures;

import type { Pictures } from '../../../art/picture';
import { beanPictures } from './pictures/beans';
import { yardPictures } from './pictures/yard';

export default { ...beanPictures, ...yardPictures } satisfies Pictures;

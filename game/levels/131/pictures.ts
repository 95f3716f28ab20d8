import type { Pictures } from '../../../art/picture';
import { ashore, people } from './pictures/people';
import { cabin, harbour } from './pictures/places';
import { toolPictures } from './pictures/tools';

export default { cabin, ...people, ...toolPictures, harbour, ...ashore } satisfies Pictures;

import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { crabPictures } from './pictures/crab';
import { dinnerPictures } from './pictures/dinner';

export default { worktop: rooms['worktop']!, ...crabPictures, ...dinnerPictures } satisfies Pictures;

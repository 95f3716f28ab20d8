import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { waxPictures } from './pictures/wax';

export default { desk: rooms['desk']!, ...waxPictures } satisfies Pictures;

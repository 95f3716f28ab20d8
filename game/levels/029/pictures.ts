import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { shaverPictures } from '../../gameform/care/pictures/shaver';
import { strayPictures } from './pictures/stray';
import { toolPictures } from './pictures/tools';

export default { garden: rooms['garden']!, ...shaverPictures, ...strayPictures, ...toolPictures } satisfies Pictures;

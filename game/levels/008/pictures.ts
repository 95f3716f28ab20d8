import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { shaverPictures } from '../../gameform/care/pictures/shaver';
import { coatPictures } from './pictures/coats';
import { pawPictures } from './pictures/paw';
import { toolPictures } from './pictures/tools';

export default { room: rooms['bathroom']!, ...pawPictures, ...coatPictures, ...shaverPictures, ...toolPictures } satisfies Pictures;

import { emoji, type Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { boardPictures } from './pictures/board';
import { dressPictures } from './pictures/dress';
import { stainPictures } from './pictures/stains';
import { toolPictures } from './pictures/tools';
import { wardrobePictures } from './pictures/wardrobe';

export default { laundry: rooms['laundry']!, ...boardPictures, ...dressPictures, ...stainPictures, ...toolPictures, ...wardrobePictures, bow: emoji('ribbon', 130) } satisfies Pictures;

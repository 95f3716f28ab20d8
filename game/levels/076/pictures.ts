import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { dropPictures } from './pictures/drops';
import { eyes } from './pictures/eyes';
import { hairPictures } from './pictures/hair';
import { lipPictures } from './pictures/lips';
import { skin } from './pictures/skin';
import { tablePictures } from './pictures/table';
import { toolPictures } from './pictures/tools';

export default { parlour: rooms['beautyParlour']!, ...skin, ...eyes, ...lipPictures, ...hairPictures, ...dropPictures, ...tablePictures, ...toolPictures } satisfies Pictures;

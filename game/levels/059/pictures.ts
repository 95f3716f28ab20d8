import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { dirtPictures } from './pictures/dirt';
import { fanPictures } from './pictures/fan';
import { toolPictures } from './pictures/tools';

export default { livingRoom: rooms['livingRoomInMorning']!, ...fanPictures, ...dirtPictures, ...toolPictures } satisfies Pictures;

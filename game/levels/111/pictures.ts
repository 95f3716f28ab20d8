import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { tankPictures } from './pictures/tank';
import { toolPictures } from './pictures/tools';

export default { livingRoom: rooms['livingRoomInAutumn']!, ...tankPictures, ...toolPictures } satisfies Pictures;

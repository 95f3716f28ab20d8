import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { carpetTools } from '../../gameform/carpet/pictures/tools';
import { carpetPictures } from './pictures/carpet';

const { waterPistol: _not, ...tools } = carpetTools;

export default { livingRoom: rooms['livingRoomInAutumn']!, ...tools, ...carpetPictures } satisfies Pictures;

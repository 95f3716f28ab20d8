import { note } from '../../../art/note';
import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { birdPictures } from './pictures/birds';
import { dirtPictures } from './pictures/dirt';
import { headPictures } from './pictures/head';
import { jewelPictures } from './pictures/jewels';
import { toolPictures } from './pictures/tools';
import { worldPictures } from './pictures/world';

export default { garden: rooms['garden']!, note, ...headPictures, ...dirtPictures, ...jewelPictures, ...toolPictures, ...worldPictures, ...birdPictures } satisfies Pictures;

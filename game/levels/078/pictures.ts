import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { labPictures } from './pictures/lab';
import { lipstickPictures } from './pictures/lipstick';

export default { beautyParlour: rooms['beautyParlour']!, ...labPictures, ...lipstickPictures } satisfies Pictures;

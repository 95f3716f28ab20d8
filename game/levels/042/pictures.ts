import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { withPlaces } from '../../gameform/storage/thing-pictures';
import { casePictures, thingPictures } from './pictures/case';

export default { study: rooms['studyInAutumn']!, ...casePictures, ...withPlaces(thingPictures) } satisfies Pictures;

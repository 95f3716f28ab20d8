import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { withPlaces } from '../../gameform/storage/thing-pictures';
import { cabinetPictures } from './pictures/cabinet';
import { cupFronts, toiletries } from './pictures/toiletries';

/** The colours of an empty place. */
const IN_CABINET = ['#4f7684', '#234754'] as const;

export default { bathroom: rooms['bathroom']!, ...cabinetPictures, ...cupFronts, ...withPlaces(toiletries, IN_CABINET) } satisfies Pictures;

import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { withPlaces, withShadows } from '../../gameform/storage/thing-pictures';
import { brush, pieces, studio } from './pictures/painting';

export default { study: rooms['studyInMorning']!, ...studio, ...withPlaces(pieces), ...withShadows({ brush }) } satisfies Pictures;

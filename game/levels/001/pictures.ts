import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { withPlaces } from '../../gameform/storage/thing-pictures';
import { cosmetics } from './pictures/cosmetics';
import { vanity } from './pictures/vanity';

export default { room: rooms['dressingRoom']!, ...vanity, ...withPlaces(cosmetics) } satisfies Pictures;

import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { bin } from '../../gameform/storage/pictures/bin';
import { withPlaces, withShadows } from '../../gameform/storage/thing-pictures';
import { kitchen } from './pictures/kitchen';
import { kitchenware, rubbish } from './pictures/kitchenware';

export default { room: rooms['kitchen']!, bin, ...kitchen, ...withPlaces(kitchenware), ...withShadows(rubbish) } satisfies Pictures;

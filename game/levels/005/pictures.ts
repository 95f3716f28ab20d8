import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { dolls } from './pictures/dolls';

export default { room: rooms['study']!, ...dolls } satisfies Pictures;

import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { dolls } from './pictures/dolls';
import { shelf } from './pictures/shelf';

export default { room: rooms['study']!, shelf, ...dolls } satisfies Pictures;

import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { dolls } from './pictures/dolls';
import { table } from './pictures/table';

export default { room: rooms['studyInSnow']!, ...table, ...dolls } satisfies Pictures;

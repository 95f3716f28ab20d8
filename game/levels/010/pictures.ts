import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { withPlaces, withShadows } from '../../gameform/storage/thing-pictures';
import { computer } from './pictures/computer';
import { parts, small } from './pictures/parts';

/** The case is dark inside: its empty places are pale. */
const inDark = ['#d9c9ff', '#1c1230'] as const;

export default { room: rooms['studyWithSocket']!, ...computer, ...withPlaces(parts, inDark), ...withShadows(small) } satisfies Pictures;

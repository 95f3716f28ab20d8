import { catAtHome } from '../../art/cat-at-home';
import type { Pictures } from '../../art/picture';
import { furniture } from './pictures/furniture';
import { rooms } from './pictures/rooms';
import { things } from './pictures/things';

/** The cat's rooms, its furniture and what the player brings it. */
export default { ...catAtHome, ...furniture, ...rooms, ...things } satisfies Pictures;

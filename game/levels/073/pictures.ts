import { catAtHome } from '../../../art/cat-at-home';
import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { stages } from './pictures/stages';

export default {
  garden: rooms['garden']!,
  street: rooms['street']!,
  livingRoom: rooms['livingRoom']!,
  ...catAtHome,
  ...stages,
} satisfies Pictures;

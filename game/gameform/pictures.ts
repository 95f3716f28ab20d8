import { catExtras, cats } from '../../art/cat';
import type { Pictures } from '../../art/picture';
import { foam } from '../../art/textures';

/** The cat's reactions over every level, and what effects are made of. Buttons and windows come with "resources". */
export default {
  ...catExtras,
  ...foam,
  'cat-curious': cats['cat-curious']!,
  'cat-happy': cats['cat-happy']!,
  'cat-sad': cats['cat-sad']!,
} satisfies Pictures;

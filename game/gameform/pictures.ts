import { catExtras, cats } from '../../art/cat';
import { furniture } from '../../art/furniture';
import type { Pictures } from '../../art/picture';
import { foam } from '../../art/textures';

/** The cat's reactions over every level, the places of tools, and what effects are made of. Buttons and windows come with "resources". */
export default {
  ...catExtras,
  ...foam,
  toolSpot: furniture['toolSpot']!,
  toolSpotChosen: furniture['toolSpotChosen']!,
  ring: furniture['toolRing']!,
  'cat-curious': cats['cat-curious']!,
  'cat-happy': cats['cat-happy']!,
  'cat-sad': cats['cat-sad']!,
} satisfies Pictures;

import { catExtras } from '../../art/cat';
import { foam } from '../../art/foam';
import { furniture } from '../../art/furniture';
import { heldThings } from '../../art/held';
import type { Pictures } from '../../art/picture';

/** The cat's reactions over every level, the places of tools, and what effects are made of. Buttons and windows come with "resources". */
export default {
  ...catExtras,
  ...foam,
  toolSpot: furniture['toolSpot']!,
  toolSpotChosen: furniture['toolSpotChosen']!,
  ring: furniture['toolRing']!,
  'held-clock': heldThings['held-clock']!,
  'held-heart': heldThings['held-heart']!,
  'held-camera': heldThings['held-camera']!,
} satisfies Pictures;

import { catExtras, cats } from '../../art/cat';
import { foam } from '../../art/textures';
import { icons } from '../../art/icons';
import type { Pictures } from '../../art/picture';
import { ui } from '../../art/ui';

/** Shown over every level: buttons, windows, the cat's reactions, and what effects are made of. */
export default {
  ...ui,
  ...icons,
  ...catExtras,
  ...foam,
  'cat-curious': cats['cat-curious']!,
  'cat-happy': cats['cat-happy']!,
  'cat-sad': cats['cat-sad']!,
} satisfies Pictures;

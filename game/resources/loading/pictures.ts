import { catParts } from '../../../art/cat';
import { home } from '../../../art/home';
import type { Pictures } from '../../../art/picture';
import { ui } from '../../../art/ui';

/**
 * Few and small: until they are here, the page shows nothing but its own sign. They stay for all screens, the cat
 * above all.
 */
export default {
  ...catParts,
  loading: home.loading!,
  logo: home.logo!,
  'texture/logo-ears': home['logo-ears-en']!,
  'texture_ft/logo-ears': home['logo-ears-ft']!,
  'progress-track': ui['progress-track']!,
  'progress-fill': ui['progress-fill']!,
} satisfies Pictures;

import { catParts } from '../../../art/cat';
import { home } from '../../../art/home';
import type { Pictures } from '../../../art/picture';
import { ui } from '../../../art/ui';
import { allLanguages, languages } from '../../core/language/languages';

/**
 * Few and small: until they are here, the page shows nothing but its own sign. They stay for all screens, the cat
 * above all.
 */
export default {
  ...catParts,
  loading: home.loading!,
  logo: home.logo!,
  ...Object.fromEntries(allLanguages.map((language) => [`${languages[language].folder}/logo-ears`, home[`logo-ears-${language}`]!])),
  'progress-track': ui['progress-track']!,
  'progress-fill': ui['progress-fill']!,
} satisfies Pictures;

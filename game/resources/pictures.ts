import { catArm } from '../../art/cat';
import { digitOf, digits } from '../../art/digits';
import { icons } from '../../art/icons';
import { paint } from '../../art/style';
import type { Pictures } from '../../art/picture';
import { ui } from '../../art/ui';

/** Only the level lists show these, and only the loading screen has a bar. */
const { card, 'coming-soon': comingSoon, 'progress-track': track, 'progress-fill': fill, ...shared } = ui;

/** What every screen is made of: buttons, windows, signs, sparkles and digits. */
export default {
  ...shared,
  ...icons,
  'cat-arm': catArm,
  /** Stretched and tinted: plain areas. */
  white: paint(8, 8, '<rect width="8" height="8" fill="#fff"/>', 1),
  ...Object.fromEntries(Object.entries(digitOf).map(([character, name]) => [`digit-${character}`, digits[name]!])),
} satisfies Pictures;

import { catArm } from '../../art/cat';
import { digitOf, digits } from '../../art/digits';
import { icons } from '../../art/icons';
import { later, type Pictures } from '../../art/picture';
import { ui } from '../../art/ui';

/** Only the level lists show these, and only the loading screen has a bar. */
const { card, 'coming-soon': comingSoon, 'progress-track': track, 'progress-fill': fill, ...shared } = ui;

const atHome = [
  'panel', 'toast', 'bubble-speech', 'button-round', 'button-coral', 'power', 'icon-language', 'icon-settings', 'icon-cat-house', 'icon-rate',
];

/** What every screen is made of: buttons, windows, signs, sparkles and digits. */
export default {
  ...later({ ...shared, ...icons, 'cat-arm': catArm }, atHome),
  ...Object.fromEntries(Object.entries(digitOf).map(([character, name]) => [`digit-${character}`, digits[name]!])),
} satisfies Pictures;

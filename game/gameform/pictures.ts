import { catExtras } from '../../art/cat';
import { catCurled } from '../../art/cat-at-home';
import { foam } from '../../art/foam';
import { furniture } from '../../art/furniture';
import { heldThings } from '../../art/held';
import { emoji, type Pictures } from '../../art/picture';
import { power } from '../../art/power';
import { blur, paint } from '../../art/style';
import { stroke } from '../../art/shapes';
import { water } from '../../art/water';
import { streams } from './kitchen/pictures/streams';

/** Around a small place at which the held tool works. */
const aim = paint(160, 160, `<g ${blur(5)}><circle cx="80" cy="80" r="62" fill="none" stroke="#ffb52e" stroke-width="16" opacity=".8"/></g>` +
  `<circle cx="80" cy="80" r="62" fill="none" stroke="#fff3b0" stroke-width="7"/>`, 1.5);

/** They show on any ground: coral on a white border. */
const arrow = (index: number, width: number, hue: string): string =>
  stroke(`M${112 - index * 26} 18L${92 - index * 26} 42L${112 - index * 26} 66`, width, hue);
const arrows = [0, 1, 2].map((index) => arrow(index, 25, '#ffffff')).concat(['#f2675c', '#ff8468', '#ffa98c'].map((hue, index) => arrow(index, 12, hue)));

/** The cat's reactions over every level, the places of tools, and what effects are made of. Buttons and windows come with "resources". */
export default {
  ...catExtras,
  ...catCurled,
  ...foam,
  ...water,
  ...power,
  ...streams,
  toolSpot: furniture['toolSpot']!,
  toolSpotChosen: furniture['toolSpotChosen']!,
  ring: furniture['toolRing']!,
  aim,
  /** The cat brings them along when it takes a picture, or conducts. */
  'cat-camera': emoji('camera', 150),
  // Its handle lies in the paw, by its middle.
  'cat-baton': paint(24, 250, stroke('M12 130V240', 11, '#c98a5a') + stroke('M12 130V240', 6, '#fffaf0') + stroke('M12 118V142', 17, '#b8663a')),
  swipe: paint(130, 84, arrows.join('')),
  'held-clock': heldThings['held-clock']!,
  'held-heart': heldThings['held-heart']!,
  'held-camera': heldThings['held-camera']!,
} satisfies Pictures;

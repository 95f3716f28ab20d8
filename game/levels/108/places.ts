import type { Place } from '../../../engine';
import type { NailPlace } from '../../../art/body/places';

/** The pictures of the hand, and of its fingers from near. */
export const hand = [430, 660] as const;
export const fingers = [800, 480] as const;

/** On the fingers from near, from the thumb to the little one. A nail picture of size 1 suits the middle one. */
export const nearNails: readonly NailPlace[] = [
  { at: [-304, -24], size: 1.06, angle: 10 },
  { at: [-152, 92], size: 0.96, angle: 3 },
  { at: [0, 124], size: 1, angle: 0 },
  { at: [150, 94], size: 0.94, angle: -3 },
  { at: [290, 18], size: 0.82, angle: -8 },
];

/** Where the hand has worked too hard. */
export const sores: readonly Place[] = [
  [-84, 112],
  [96, 128],
  [-14, 22],
  [70, -40],
  [-70, -92],
];

/** A set for one hand: each nail has a colour of its own. */
export const colours = [0xf2675c, 0xf7b733, 0x5fae5a, 0x4d9fe0, 0xa678d8] as const;

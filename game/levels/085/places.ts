import type { Place } from '../../../engine';

/** What one works on from near, from the middle of the belly button. */
export const NEAR = [760, 560] as const;
export const AROUND = [440, 400] as const;
/** The belly is drawn once: so much larger does one see it then. */
export const ZOOM = 1.35;

export const drops: readonly Place[] = [
  [-150, 60],
  [-136, -80],
  [0, -136],
  [140, -78],
  [152, 64],
];

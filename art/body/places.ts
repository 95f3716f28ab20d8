import type { Place } from '../../engine';

/*
 * Where things are on the pictures of art/people.ts, from the middle of each, y up, as scenes place them. The game loads this
 * file, so it holds numbers only.
 */
export interface NailPlace {
  at: Place;
  /** Against a nail 30 units wide. */
  size: number;
  angle: number;
}

/** From the thumb to the little finger. */
export const handNails: readonly NailPlace[] = [
  { at: [-163, 38], size: 1.36, angle: 37 },
  { at: [-80, 224], size: 1.28, angle: 8 },
  { at: [9, 270], size: 1.36, angle: 0 },
  { at: [92, 236], size: 1.26, angle: -5 },
  { at: [172, 143], size: 1.06, angle: -17 },
];

/** From the big toe to the little one. */
export const footNails: readonly NailPlace[] = [
  { at: [-133, 299], size: 2.15, angle: 5 },
  { at: [-27, 293], size: 1.28, angle: 1 },
  { at: [53, 272], size: 1.12, angle: -6 },
  { at: [120, 238], size: 1.0, angle: -14 },
  { at: [174, 185], size: 0.9, angle: -24 },
];

/** On a leg from the side: the toes behind the big one, against one 34 units wide. */
export const legToes: readonly NailPlace[] = [
  { at: [383, 177], size: 1, angle: 14 },
  { at: [371, 166], size: 0.88, angle: 18 },
  { at: [361, 152], size: 0.76, angle: 22 },
];

export const navel: Place = [0, -44];

/** Where the face of its owner belongs: `face()` without a body. */
export const besideArmpit = { at: [158, 366], scale: 0.84 } as const;

import type { Place } from '../../../engine';

/** Of a mouth that is wide open, as art/body draws it. All places are from its middle, y up. */
export const MOUTH = [920, 680] as const;
/** The pool that collects behind the lower teeth, and how deep it becomes. */
export const POOL = { at: [0, -282], size: [760, 250] } as const;

/** What was for lunch. */
export const leftovers: readonly (readonly [shows: string, x: number, y: number, angle: number])[] = [
  ['broccoli', -118, -150, 20],
  ['sweet', 40, -70, -30],
  ['crumb', -60, 10, 10],
  ['carrot', 196, -104, 40],
  ['crumb', 110, 176, -40],
  ['pea', -204, 120, 0],
  ['pea', -20, -170, 0],
  ['noodle', 40, 196, 8],
];

/** On the teeth, where no brush ever comes. */
export const tartar: readonly (readonly [x: number, y: number, angle: number])[] = [
  [-262, -66, 40],
  [-152, -136, 20],
  [0, -160, 0],
  [152, -136, -20],
  [262, -66, -40],
  [-166, 136, 200],
  [84, 170, 170],
  [232, 92, 130],
];

/** They live in the cheeks. */
export const stones: readonly Place[] = [
  [-262, 22],
  [262, 22],
];

export const ulcers: readonly Place[] = [
  [-104, -54],
  [92, -92],
  [-14, -104],
];

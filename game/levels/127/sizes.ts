import type { Place } from '../../../engine';

/** What the scene and its drawings agree on. */
export const sizes = {
  grill: [620, 500],
  /** Its open box. */
  box: [500, 180],
  net: [284, 196],
  rack: [480, 100],
  hook: [260, 84],
  skewer: [56, 186],
  /** Parts that are washed, from nearer. */
  bench: [568, 280],
  wires: [596, 212],
} as const;

/** Seven lumps fill the box, from the side from which they are brought. */
export const coals: readonly Place[] = [
  [168, 24],
  [56, 18],
  [-56, 24],
  [-168, 18],
  [120, -38],
  [2, -44],
  [-118, -40],
];

import type { ToolRow } from './tool-row';

/*
 * Rows of tools that lie on many trays.
 */

/** A bottle that sprays. */
export const sprayer = ({ clip = '喷雾', mist = 'ef_001' } = {}): ToolRow => ({
  clip: { name: clip, fromStart: true },
  effect: { name: mist, at: [76, 0], scale: 0.6 },
});

/** A hair dryer: it works before its mouth, and its air is an effect of the level: `warmAir(air)`. */
export const dryer = (air: string): ToolRow => ({
  reach: [-120, 0],
  clip: { name: '烘干机', fromStart: true, staysOn: true },
  effect: { name: air, at: [200, 0] },
});

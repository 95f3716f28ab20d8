import type { Place } from '../../../engine';

/** The hole in the wall, and what hangs and stands in it. */
export const hole = [440, 336] as const;
export const sash = [222, 340] as const;
export const curtain = [170, 480] as const;
export const valance = [640, 96] as const;
export const pot = [104, 140] as const;

/** Seen from near, in the garden: no larger than what a few strokes clean. */
export const near = { screen: [280, 390], cloth: [560, 430], window: [540, 390] } as const satisfies Record<string, Place>;

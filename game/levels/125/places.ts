import type { Place } from '../../../engine';

/** As they are seen from near: the port with its tongue, and the holes of the speaker. */
export const port = [800, 300] as const;
export const speaker = [820, 360] as const;

/** Two rows of holes, from the speaker's middle. */
export const holes: readonly Place[] = [88, -88].flatMap((y) => [-330, -198, -66, 66, 198, 330].map((x): Place => [x, y]));

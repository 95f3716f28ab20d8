/** Samples a second: enough for soft sounds, and a third less work than a CD. */
export const RATE = 32000;

/*
 * What the scene and its pictures must agree on, in units of the screen. The cleaner lies with its head to the left.
 */
export const body = [400, 250] as const;
export const cup = [280, 240] as const;
export const filter = [184, 232] as const;
export const head = [170, 290] as const;
export const roller = [70, 236] as const;
/** Seen from the front, on the workbench. */
export const pleats = [330, 330] as const;

export const carpet = [680, 440] as const;
/** The whole cleaner, in the hand. */
export const cleaner = [420, 204] as const;

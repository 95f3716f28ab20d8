/** The griddle, seen from the middle of the screen, and half of a pancake on it. */
export const griddle = [140, -180] as const;
export const half = [164, 132] as const;

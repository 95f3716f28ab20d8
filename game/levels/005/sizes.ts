/** Heights of the dolls, from the smallest. */
export const sizes: readonly number[] = [140, 172, 208, 248, 292, 340];

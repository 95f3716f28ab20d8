/** Heights of the dolls, from the smallest. */
export const sizes: readonly number[] = [124, 156, 194, 236, 284, 336];

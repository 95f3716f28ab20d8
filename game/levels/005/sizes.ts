/** Heights of the dolls, from the smallest. */
export const sizes: readonly number[] = [128, 158, 191, 227, 266, 308];

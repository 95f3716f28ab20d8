/** The whole sheep from its side, and seen from near: from before and from behind. */
export const aside = [680, 540] as const;
export const near = [700, 620] as const;

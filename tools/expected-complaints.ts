/** A browser has no phone app, and the next level, which is loaded ahead, may not be built yet. */
export const isExpected = (complaint: string): boolean => /^\[ob\]|there is no bundle/.test(complaint);

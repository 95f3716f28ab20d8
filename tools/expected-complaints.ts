/**
 * A browser has no phone app, the next level, which is loaded ahead, may not be built yet, and a busy machine needs some
 * seconds for what the page has asked for ahead.
 */
export const isExpected = (complaint: string): boolean => /^\[ob\]|there is no bundle|preloaded using link preload/.test(complaint);

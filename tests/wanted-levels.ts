const wanted = (import.meta.env['VITE_LEVELS'] as string | undefined)?.split(',');

export const allAreWanted = !wanted;

/** Whether a level is to be tested: `npm test -- 60` asks for one. */
export const isWanted = (level: number): boolean => !wanted || wanted.includes(String(level));

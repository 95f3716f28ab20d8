export type Roll = (from?: number, to?: number) => number;

/** Numbers from 0 to 1 that are the same in every build. */
export function dice(seed: number): Roll {
  let state = seed * 0x9e3779b9;
  return (from = 0, to = 1) => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return from + (((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32) * (to - from);
  };
}

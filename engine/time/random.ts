let state: number | null = null;

/** A number in [0, 1). Everything random in the game comes from here, so that a test can repeat it. */
export function random(): number {
  if (state === null) return Math.random();
  state = (state + 0x6d2b79f5) | 0;
  let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
  mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
}

/** A number repeats the same draws; null returns to real chance. */
export function seedRandom(seed: number | null): void {
  state = seed;
}

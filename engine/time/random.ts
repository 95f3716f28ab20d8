let state: number | null = null;

/** A number in [0, 1). Everything random in the game comes from here, so that a test can repeat it. */
export function random(): number {
  if (state === null) return Math.random();
  state = (state + 0x6d2b79f5) | 0;
  let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
  mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
}

/** Each equally likely. */
export function anyOf<Item>(list: readonly Item[]): Item {
  return list[Math.floor(random() * list.length)]!;
}

/** A number repeats the same draws; null returns to real chance. */
export function seedRandom(seed: number | null): void {
  state = seed;
}

/**
 * What is drawn meanwhile comes from a row of numbers of its own and leaves the game's as it is: for what is only looked at or
 * heard, in any amount. The answer is where that row goes on.
 */
export function drawApart(own: number, act: () => void): number {
  const game = state;
  if (game !== null) state = own;
  act();
  const next = state ?? own;
  state = game;
  return next;
}

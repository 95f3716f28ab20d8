import type { Animation, Key, Tracks } from './puppet';

export const CHANNELS = ['x', 'y', 'angle', 'scaleX', 'scaleY', 'opacity'] as const;
/** Values of these channels multiply the rest pose, the others add to it. */
const FACTORS: readonly string[] = ['scaleX', 'scaleY', 'opacity'];

interface Move {
  /** Which of all values of the figure it sets. */
  slot: number;
  rest: number;
  factor: boolean;
  keys: readonly Key[];
}

interface Swap {
  bone: number;
  looks: NonNullable<Tracks['shows']>;
}

/** An animation made ready for one figure: flat lists, so that a frame walks over them without making anything. */
export class Score {
  readonly moves: Move[] = [];
  readonly swaps: Swap[] = [];

  constructor({ bones }: Animation, names: readonly string[], rest: Float64Array) {
    for (const [bone, name] of names.entries()) {
      const tracks = bones[name];
      if (tracks?.shows) this.swaps.push({ bone, looks: tracks.shows });
      for (const [channel, key] of CHANNELS.entries()) {
        const keys = tracks?.[key];
        const slot = bone * CHANNELS.length + channel;
        if (keys) this.moves.push({ slot, rest: rest[slot]!, factor: FACTORS.includes(key), keys });
      }
    }
  }
}

export function valueAt({ keys, rest, factor }: Move, time: number): number {
  const value = between(keys, time);
  return factor ? rest * value : rest + value;
}

function between(keys: readonly Key[], time: number): number {
  let index = 0;
  while (index < keys.length && keys[index]![0] <= time) index += 1;
  if (index === 0) return keys[0]![1];
  const [from, start] = keys[index - 1]!;
  if (index === keys.length) return start;
  const [to, end, ease = smooth] = keys[index]!;
  return start + (end - start) * ease((time - from) / (to - from));
}

/** Living things set out and arrive gently. */
const smooth = (part: number): number => part * part * (3 - 2 * part);

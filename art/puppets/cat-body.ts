import type { Key, Tracks } from '../../engine/armature/puppet';
import { falling, rising, swing } from './motion';

/** A tail is a whip: each joint follows the one before it, later and farther. */
export const tail = (seconds: number, beats: number, reach: number, lift = 0): Record<'tail1' | 'tail2' | 'tail3', Tracks> => {
  const delay = seconds / beats / 7;
  return {
    tail1: { angle: swing(seconds, lift - reach / 3, lift + reach / 3, beats) },
    tail2: { angle: swing(seconds, lift - reach * 0.6, lift + reach * 0.6, beats, delay) },
    tail3: { angle: swing(seconds, lift - reach, lift + reach, beats, delay * 2) },
  };
};

/** The body swells and the bust rides on it. */
export const breath = (seconds: number, beats: number, depth = 1): Record<'body' | 'bust', Tracks> => ({
  body: { scaleY: swing(seconds, 1, 1 + 0.02 * depth, beats), scaleX: swing(seconds, 1, 1 + 0.01 * depth, beats) },
  bust: { y: swing(seconds, 0, 2.6 * depth, beats, seconds / beats / 20) },
});

type Eyes = 'open' | 'half' | 'closed' | 'happy' | 'cross' | 'sad' | 'wide';
type Mouth = 'smile' | 'laugh' | 'proud' | 'cross' | 'sad' | 'meow';

/** Only open and wide eyes have loose pupils. */
export const eyes = (...looks: (readonly [at: number, eyes: Eyes])[]): { eyes: Tracks; pupils: Tracks } => ({
  eyes: { shows: looks.map(([at, look]) => [at, `cat-eyes-${look}`]) },
  pupils: { shows: looks.map(([at, look]) => [at, look === 'open' || look === 'wide' ? 'cat-pupils' : null]) },
});
export const blinks = (...times: number[]): ReturnType<typeof eyes> =>
  eyes([0, 'open'], ...times.flatMap((at) => [[at, 'half'], [at + 0.05, 'closed'], [at + 0.14, 'half'], [at + 0.19, 'open']] as const));
export const mouth = (...looks: (readonly [at: number, mouth: Mouth])[]): { mouth: Tracks } => ({ mouth: { shows: looks.map(([at, look]) => [at, `cat-mouth-${look}`]) } });

/** Crouch, leap, land: the shadow stays below. */
export const jumps = (height: number, ...times: number[]): Record<'cat' | 'shadow', Tracks> => {
  const each = (...keys: Key[]): Key[] => times.flatMap((at) => keys.map(([after, value, ease]) => [at + after, value, ease] as const));
  return {
    cat: {
      y: each([0, 0], [0.12, 0], [0.3, height, rising], [0.48, 0, falling]),
      scaleX: each([0, 1], [0.12, 1.06], [0.22, 0.96], [0.46, 0.98], [0.55, 1.06], [0.7, 1]),
      scaleY: each([0, 1], [0.12, 0.9], [0.22, 1.06], [0.46, 1.03], [0.55, 0.91], [0.7, 1]),
    },
    shadow: {
      scaleX: each([0.12, 1], [0.3, 0.75, rising], [0.48, 1, falling]),
      opacity: each([0.12, 1], [0.3, 0.6, rising], [0.48, 1, falling]),
    },
  };
};

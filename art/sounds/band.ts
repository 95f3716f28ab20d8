import type { Bell, Noise, Pluck, Tone } from '../../engine/sound/recipe';

/** The toy band that plays the music and every jingle, so that the whole game sounds like one box of toys. */
export const musicBox: Bell = { bell: 4, hz: 440, bright: 0.7, length: 1.6, ring: 2.4, release: 0.4 };
export const marimba: Bell = { bell: 3, hz: 440, bright: 0.9, length: 0.9, ring: 1.5, release: 0.2 };
export const stringBass: Pluck = { pluck: 0.95, hz: 110, length: 1.2, ring: 2.4, release: 0.15 };
export const ukulele: Pluck = { pluck: 0.8, hz: 440, length: 1, ring: 2, release: 0.2 };
export const whistle: Tone = { tone: 'sine', hz: 440, attack: 0.04, release: 0.12, vibrato: [5.5, 0.008] };
export const accordion: Tone = {
  tone: 'triangle', hz: 440, dull: 900, attack: 0.35, release: 0.5, vibrato: [4.3, 0.004],
};
export const shaker: Noise = { noise: 'high', hz: 5200, attack: 0.02, ring: 0.08 };
export const handDrum: Tone = { tone: 'sine', hz: [190, 110, 90], ring: 0.2 };

/** Fairy dust over a happy end. */
export const shimmer: Noise = { noise: 'high', hz: 6000, length: 0.9, attack: 0.3, release: 0.5, swell: [13, 0.7] };

/** The same bar so many times, in a part of a melody. */
export const times = (count: number, bar: string): string => Array<string>(count).fill(bar).join(' | ');

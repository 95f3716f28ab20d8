import type { Bell, Noise, Part, Pluck, Tone } from '../../engine/sound/recipe';

/** The toy band that plays the music and every jingle, so that the whole game sounds like one box of toys. */
export const musicBox: Bell = { bell: 4, hz: 440, bright: 0.7, length: 1.5, ring: 1.7, release: 0.3 };
export const marimba: Bell = { bell: 3, hz: 440, bright: 0.9, length: 0.6, ring: 0.65, release: 0.15 };
export const stringBass: Pluck = { pluck: 0.95, hz: 110, length: 0.9, ring: 1.4, release: 0.2 };
export const ukulele: Pluck = { pluck: 0.8, hz: 440, length: 0.8, ring: 1, release: 0.2 };
export const whistle: Tone = { tone: 'sine', hz: 440, length: 0.4, attack: 0.04, release: 0.12, vibrato: [5.5, 0.008] };
export const shaker: Noise = { noise: 'high', hz: 5200, length: 0.07, attack: 0.02, ring: 0.09 };
export const handDrum: Tone = { tone: 'sine', hz: [130, 82, 70], length: 0.18, ring: 0.2 };

/** One bubble that rises to the surface. */
export const bubble: Tone = { tone: 'sine', hz: [420, 640, 980], length: 0.06, ring: 0.07 };

/** Something rubbed to and fro: each stroke there is answered by a slightly lower one back. */
export function rub(every: number, there: Noise): Part[] {
  const hz = there.hz as readonly number[];
  const back = { ...there, at: every, hz: [...hz].reverse().map((value) => value * 0.85) };
  return [there, back];
}

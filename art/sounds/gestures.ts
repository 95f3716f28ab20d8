import type { Curve, Instrument, Noise, Part, Repeat, Tone } from '../../engine/sound/recipe';

/** Something rubbed to and fro, `count` times there and back: each stroke back is a little lower. */
export function rub(count: number, every: number, stroke: Noise & { hz: readonly number[] }): Repeat {
  const back = { ...stroke, at: every / 2, hz: stroke.hz.map((value) => value * 0.85).reverse() };
  return { repeat: count, every, parts: [stroke, back] };
}

/** Many small ones at chance moments of `seconds`, like drops or crumbs. */
export function scatter(count: number, seconds: number, part: Instrument, volume: Curve = 1): Repeat {
  return { repeat: count, every: seconds / count, loose: 1, volume, parts: [part] };
}

/** A bubble that rises to the surface, none like the one before. */
export const bubble: Tone = { tone: 'sine', hz: [420, 640, 980], ring: 0.07, stray: 0.4 };

/** Wood on wood. */
export function knock(hz: number, at = 0, volume = 1): Part[] {
  return [
    { bell: 3, hz, bright: 1.1, at, ring: 0.13, volume },
    { noise: 'band', hz: hz * 3, at, ring: 0.02, volume: volume * 0.5 },
  ];
}

/** A small piece of metal, such as a latch or the tip of a tool. */
export function tick(hz: number, at = 0, volume = 1): Part {
  return { bell: 1.4, hz, bright: 0.7, at, ring: 0.06, volume };
}

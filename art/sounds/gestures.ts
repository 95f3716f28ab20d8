import type { Curve, Instrument, Noise, Part, Recipe, Repeat, Tone } from '../../engine/sound/recipe';

/** Pitch and strength along four strokes, which begin softly, press, and turn round. */
const STROKES = {
  hz: [0.8, 1.08, 1.02, 0.8, 1.2, 1.26, 1.04, 0.78, 0.94, 0.98, 0.9, 0.76, 1.12, 1.34, 1.1, 0.86, 0.8],
  volume: [0.45, 0.95, 0.8, 0.45, 0.6, 1, 0.9, 0.4, 0.55, 0.75, 0.7, 0.4, 0.7, 1, 0.95, 0.6, 0.45],
};

/**
 * What a hand rubs, for as long as it does: four strokes, none like the other, heard as far as the finger moves. `hz` is
 * the middle of it; much above 2000 it hurts on a phone.
 */
export function rubbed(hz: number, noise: Pick<Noise, 'narrow' | 'grit'>, ...more: readonly Part[]): Recipe {
  return {
    loop: 3.4,
    strokes: 4,
    volume: 0.5,
    parts: [
      { noise: 'band', ...noise, hz: STROKES.hz.map((share) => Math.round(share * hz)), volume: STROKES.volume },
      ...more,
    ],
  };
}

/** Something light that is drawn over skin, glass or hair takes air along. */
export const air: Noise = { noise: 'band', hz: 2300, narrow: 0.7, volume: 0.1 };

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

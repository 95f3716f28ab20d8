import { RATE } from './rate';
import type { Work } from './work';

/** An ear takes in about a tenth of a second at a time. */
const WINDOW = Math.round(0.1 * RATE);

/** A phone's speaker gives little below the first pitch, and an ear hears best above the second. */
const DEEP = shareOf(300);
const CLEAR = shareOf(1800);

function shareOf(hz: number): number {
  return 1 - Math.exp((-2 * Math.PI * hz) / RATE);
}

export interface Loudness {
  /** Of the loudest moment, as an ear at a phone takes it. */
  heard: number;
  peak: number;
}

export function* measureLoudness(samples: Float32Array): Work<Loudness> {
  let deep = 0;
  let dull = 0;
  let loudest = 0;
  let peak = 0;
  for (let start = 0; start < samples.length; start += WINDOW) {
    let energy = 0;
    const end = Math.min(start + WINDOW, samples.length);
    for (let i = start; i < end; i++) {
      deep += DEEP * (samples[i]! - deep);
      const heard = samples[i]! - deep;
      dull += CLEAR * (heard - dull);
      energy += (heard + 0.5 * (heard - dull)) ** 2;
      peak = Math.max(peak, Math.abs(samples[i]!));
    }
    loudest = Math.max(loudest, energy);
    yield;
  }
  return { heard: Math.sqrt(loudest / WINDOW), peak };
}

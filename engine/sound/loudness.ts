import { Filter } from './filter';
import { RATE } from './rate';
import type { Work } from './work';

/** An ear takes in about a tenth of a second at a time. */
const WINDOW = Math.round(0.1 * RATE);

/** A phone's speaker gives little below the first pitch, and an ear hears best above the second. */
const DEEP = 350;
const CLEAR = 1800;

export interface Loudness {
  /** Of the loudest moment, as an ear at a phone takes it. */
  heard: number;
  peak: number;
}

export function* measureLoudness(samples: Float32Array): Work<Loudness> {
  const deep = new Filter(1.4);
  const clear = new Filter(1.4);
  deep.tune(DEEP);
  clear.tune(CLEAR);
  let loudest = 0;
  let peak = 0;
  for (let start = 0; start < samples.length; start += WINDOW) {
    let energy = 0;
    const end = Math.min(start + WINDOW, samples.length);
    for (let i = start; i < end; i++) {
      const heard = deep.pass(samples[i]);
      energy += (heard + 0.5 * clear.pass(heard)) ** 2;
      peak = Math.max(peak, Math.abs(samples[i]));
    }
    loudest = Math.max(loudest, energy);
    yield;
  }
  return { heard: Math.sqrt(loudest / WINDOW), peak };
}

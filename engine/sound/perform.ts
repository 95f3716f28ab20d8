import type { Chance } from './chance';
import { Motion } from './motion';
import { RATE } from './rate';
import type { Instrument } from './recipe';
import { sourceOf } from './sources';
import type { Work } from './work';

/** Pitch and volume are looked up once for so many samples, a thousandth of a second. */
const STEP = 32;

const SLICE = 64 * STEP;

/** One instrument's part as samples. */
export function* perform(part: Instrument, loop: number | undefined, chance: Chance): Work<Float32Array> {
  const motion = new Motion(part, loop);
  const source = sourceOf(part, chance);
  const samples = new Float32Array(Math.round(motion.end * RATE));
  let volume = motion.volumeAt(0);
  for (let start = 0; start < samples.length; start += STEP) {
    const at = start / RATE;
    const end = Math.min(start + STEP, samples.length);
    const hz = motion.hzAt(at);
    const progress = motion.progressAt(at);
    const change = (motion.volumeAt(at + STEP / RATE) - volume) / STEP;
    for (let i = start; i < end; i++) {
      samples[i] = source(hz, progress) * volume;
      volume += change;
    }
    if (end % SLICE === 0) yield;
  }
  return samples;
}

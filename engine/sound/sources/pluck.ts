import type { Chance } from '../chance';
import { RATE } from '../rate';
import type { Pluck } from '../recipe';
import type { Source } from './source';

/** What a string keeps of its swing each time round. */
const KEPT = 0.997;

/** A string: a burst of noise that runs round and round and loses its sharpness on the way. */
export function pluck({ pluck: soft, hz }: Pluck, chance: Chance): Source {
  // Softening takes half a sample of each round; `tuning` delays by what is then missing to the exact pitch.
  const round = RATE / (hz as number) - 0.5;
  const string = burst(Math.floor(round - 0.2), soft, chance);
  const missing = round - string.length;
  const tuning = (1 - missing) / (1 + missing);
  let place = 0;
  let before = 0;
  let softBefore = 0;
  let tuned = 0;
  return () => {
    const sample = string[place]!;
    const softened = (KEPT * (sample + before)) / 2;
    tuned = tuning * (softened - tuned) + softBefore;
    before = sample;
    softBefore = softened;
    string[place] = tuned;
    place = place + 1 === string.length ? 0 : place + 1;
    return sample;
  };
}

function burst(length: number, soft: number, chance: Chance): Float32Array {
  const string = new Float32Array(length);
  let level = 0;
  let loudest = 0;
  // Twice round, so that the end of the softened burst meets its start.
  for (let i = 0; i < 2 * length; i++) {
    level += (1 - 0.95 * soft) * (chance.next() - level);
    string[i % length] = level;
    loudest = Math.max(loudest, Math.abs(level));
  }
  return string.map((sample) => sample / loudest);
}

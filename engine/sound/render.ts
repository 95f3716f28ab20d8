import { Chance } from './chance';
import { lengthOf } from './length';
import { measureLoudness } from './loudness';
import { Mix } from './mix';
import type { Recipe } from './recipe';
import { addRoom } from './room';
import type { Work } from './work';

/** Every sound is brought to this loudness, unless its peaks would then leave too little room for others. */
const LOUDNESS = 0.16;
const HIGHEST_PEAK = 0.7;

const SLICE = 16384;

/** Makes the samples of a recipe. `take` picks one of the versions of a sound that never sounds the same twice. */
export function* render(recipe: Recipe, take = 0): Work<Float32Array> {
  const mix = new Mix(lengthOf(recipe), recipe.loop, new Chance(take));
  yield* mix.add(recipe.parts);
  if (recipe.room) yield* addRoom(mix.samples, recipe.room, recipe.loop !== undefined);
  yield* level(mix.samples, recipe.volume ?? 1);
  return mix.samples;
}

function* level(samples: Float32Array, volume: number): Work {
  const { heard, peak } = yield* measureLoudness(samples);
  const gain = Math.min(LOUDNESS / heard, HIGHEST_PEAK / peak) * volume;
  for (let i = 0; i < samples.length; i++) {
    samples[i] *= gain;
    if (i % SLICE === SLICE - 1) yield;
  }
}

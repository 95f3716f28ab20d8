import { Chance } from './chance';
import { lengthOf } from './length';
import { measureLoudness } from './loudness';
import { Mix } from './mix';
import { RATE } from './rate';
import type { Recipe } from './recipe';
import { addRoom } from './room';
import { partsOf } from './takes';
import type { Work } from './work';

/** Every sound is brought to this loudness, unless its peaks would then leave too little room for others. */
const LOUDNESS = 0.16;
const HIGHEST_PEAK = 0.7;

/** 1 would leave the highest tones as they are. */
const CLARITY = 0.65;

const SLICE = 8192;

/** What of a recipe is to be made. */
export interface Order {
  recipe: Recipe;
  /** One of the versions of a sound that never sounds the same twice. */
  take: number;
  /** Only so many seconds, from the start. */
  beginning?: number;
}

/** Makes the samples of a recipe. */
export function* render({ recipe, take, beginning }: Order): Work<Float32Array<ArrayBuffer>> {
  const { room, volume = 1 } = recipe;
  const loop = beginning ? undefined : recipe.loop;
  const samples = new Float32Array(Math.round((beginning ?? lengthOf(recipe, take)) * RATE));
  yield* new Mix(samples, loop, new Chance(take)).add(partsOf(recipe, take));
  if (room) yield* addRoom(samples, room, loop !== undefined);
  yield* soften(samples, loop !== undefined);
  const { heard, peak } = yield* measureLoudness(samples);
  yield* amplify(samples, volume * Math.min(LOUDNESS / heard, HIGHEST_PEAK / peak));
  return samples;
}

/** Takes the edge off, so that all sounds seem to come from one soft toy. */
function* soften(samples: Float32Array, isLoop: boolean): Work {
  let soft = isLoop ? samples.at(-1)! : 0;
  for (let i = 0; i < samples.length; i++) {
    soft += CLARITY * (samples[i]! - soft);
    samples[i] = soft;
    if (i % SLICE === 0) yield;
  }
}

function* amplify(samples: Float32Array, gain: number): Work {
  for (let i = 0; i < samples.length; i++) {
    samples[i]! *= gain;
    if (i % SLICE === 0) yield;
  }
}

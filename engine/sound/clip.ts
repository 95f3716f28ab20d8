import { lengthOf } from './length';
import type { Recipe } from './recipe';

export interface SoundClip {
  name: string;
  recipe: Recipe;
  /** In seconds; of a loop, one round. */
  duration: number;
}

export function soundClip(name: string, recipe: Recipe): SoundClip {
  return { name, recipe, duration: lengthOf(recipe) };
}

import { lengthOf } from './length';
import type { Recipe } from './recipe';

export interface SoundClip {
  name: string;
  recipe: Recipe;
  /** In seconds; of a loop, one round. */
  duration: number;
}

/** Bundles that share a sound each bring its recipe: it has to be one and the same, to be made and kept once. */
const known = new Map<string, Recipe>();

export function soundClip(name: string, recipe: Recipe): SoundClip {
  const text = JSON.stringify(recipe);
  if (!known.has(text)) known.set(text, recipe);
  return { name, recipe: known.get(text)!, duration: lengthOf(recipe) };
}

import { expect, it } from 'vitest';
import { sounds } from '.';
import { measureLoudness } from '../../engine/sound/loudness';
import type { Recipe } from '../../engine/sound/recipe';
import { render } from '../../engine/sound/render';
import { finish } from '../../engine/sound/work';

const all = Object.entries<Recipe>(sounds);

it.each(all)('%s can be heard, is not too loud, and meets itself when it loops', (_name, recipe) => {
  const samples = finish(render(recipe));
  const { heard, peak } = finish(measureLoudness(samples));
  // Not a number fails here too, as it fails every comparison.
  expect(heard).toBeGreaterThan(0.05);
  expect(heard).toBeLessThan(0.17);
  expect(peak).toBeLessThan(0.75);

  const seam = Math.abs(samples[0]! - samples.at(-1)!);
  const steepest = samples.reduce((most, sample, i) => (i ? Math.max(most, Math.abs(sample - samples[i - 1]!)) : 0), 0);
  expect(seam).toBeLessThanOrEqual(recipe.loop ? steepest : 0.001);
});

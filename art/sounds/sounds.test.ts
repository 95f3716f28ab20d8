import { expect, it } from 'vitest';
import { sounds } from '.';
import { measureLoudness } from '../../engine/sound/loudness';
import type { Recipe } from '../../engine/sound/recipe';
import { render } from '../../engine/sound/render';
import { finish } from '../../engine/sound/work';

const all = Object.entries<Recipe>(sounds);

it('no sound hides another of its name', () => {
  const files = import.meta.glob<Record<string, object>>(['./*.ts', '!./*.test.ts'], { eager: true });
  // A file of recipes exports them under its own name.
  const names = Object.entries(files).flatMap(([path, file]) => Object.keys(file[path.slice(2, -3)] ?? {}));
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

it.each(all)('%s can be heard, is not too loud, and meets itself when it loops', (_name, recipe) => {
  const samples = finish(render({ recipe, take: 0 }));
  const { heard, peak } = finish(measureLoudness(samples));
  // Not a number fails here too, as it fails every comparison.
  expect(heard).toBeGreaterThan(0.04);
  expect(heard).toBeLessThan(0.17);
  expect(peak).toBeLessThan(0.75);

  const seam = Math.abs(samples[0]! - samples.at(-1)!);
  const steepest = samples.reduce((most, sample, i) => (i ? Math.max(most, Math.abs(sample - samples[i - 1]!)) : 0), 0);
  expect(seam).toBeLessThanOrEqual(recipe.loop ? steepest : 0.001);
});

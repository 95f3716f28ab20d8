/** Draws the pictures of the game onto pages: `npm run pictures`, or only some bundles: `npm run pictures l12 homeform`. */
import { availableParallelism } from 'node:os';
import { buildBundle } from './build';
import { findBundles, type Bundle } from './bundles';
import { publish } from './publish';
import { report } from './report';
import { readSources } from './sources';
import { takeTurn } from './turn';

const target = '.assets';

await takeTurn();
const asked = process.argv.slice(2);
const bundles = findBundles();
const unknown = asked.find((name) => !bundles.some((bundle) => bundle.name === name));
if (unknown) throw new Error(`No folder of the game has pictures for "${unknown}"`);

const manifests: Record<string, string> = {};
const waiting = bundles.filter(({ name }) => asked.length === 0 || asked.includes(name)).values();

/** One bad picture doesn't keep the other bundles from being built. */
async function build({ name, folder }: Bundle): Promise<void> {
  try {
    manifests[name] = await buildBundle(name, await readSources(folder), target);
  } catch (error) {
    process.exitCode = 1;
    console.error(`${folder}:`, error);
  }
}

/** Not all at once: their pixels wouldn't fit into memory. */
const lanes = Array.from({ length: availableParallelism() }, async () => {
  for (const bundle of waiting) await build(bundle);
});
await Promise.all(lanes);

publish(
  manifests,
  bundles.map(({ name }) => name),
  target,
);
report(manifests, target);

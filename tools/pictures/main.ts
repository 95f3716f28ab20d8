/** Draws the pictures of the game onto pages: `npm run pictures`, or only some bundles: `npm run pictures l12 homeform`. */
import { existsSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { buildBundle, filesOf, readManifest } from './build';
import { findBundles, type Bundle } from './bundles';
import { writeWhole } from './files';
import { originOf } from './origin';
import { publish } from './publish';
import { report } from './report';
import { readSources } from './sources';
import { takeTurn } from './turn';

const target = '.assets';
const memory = '.cache/drawn.json';

await takeTurn();
const asked = process.argv.slice(2);
const bundles = findBundles();
const unknown = asked.find((name) => !bundles.some((bundle) => bundle.name === name));
if (unknown) throw new Error(`No folder of the game has pictures for "${unknown}"`);

/** What each bundle was drawn from last, and the manifest that came of it. */
const drawn: Record<string, { origin: string; manifest: string }> = existsSync(memory) ? JSON.parse(readFileSync(memory, 'utf8')) : {};
const manifests: Record<string, string> = {};
const waiting = bundles.filter(({ name }) => asked.length === 0 || asked.includes(name)).values();

/** One bad picture doesn't keep the other bundles from being built. */
async function build({ name, folder }: Bundle): Promise<void> {
  try {
    const origin = originOf(folder);
    const last = drawn[name];
    const isSame = last?.origin === origin && isThere(last.manifest);
    const manifest = isSame ? last.manifest : await buildBundle(name, await readSources(folder), target);
    drawn[name] = { origin, manifest };
    manifests[name] = manifest;
  } catch (error) {
    process.exitCode = 1;
    console.error(`${folder}:`, error);
  }
}

function isThere(manifest: string): boolean {
  const exists = (file: string): boolean => existsSync(join(target, file));
  return exists(manifest) && filesOf(readManifest(manifest, target)).every(exists);
}

/** Not all at once: their pixels wouldn't fit into memory. */
const lanes = Array.from({ length: availableParallelism() }, async () => {
  for (const bundle of waiting) await build(bundle);
});
await Promise.all(lanes);
writeWhole(memory, JSON.stringify(drawn));

publish(
  manifests,
  bundles.map(({ name }) => name),
  target,
);
report(manifests, target);

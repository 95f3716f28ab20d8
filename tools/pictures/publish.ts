import { existsSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import type { BundleIndex } from '../../engine/assets/manifest';
import { filesOf, readManifest } from './build';
import { writeWhole } from './files';

/** Shows the game the new manifests and removes every file that nothing leads to any more. */
export function publish(manifests: BundleIndex, bundles: string[], target: string): void {
  const path = join(target, 'index.json');
  const before = existsSync(path) ? (JSON.parse(readFileSync(path, 'utf8')) as BundleIndex) : {};
  const newest = Object.entries({ ...before, ...manifests });
  const index = Object.fromEntries(newest.filter(([name, file]) => bundles.includes(name) && existsSync(join(target, file))));
  writeWhole(path, JSON.stringify(index));

  const pages = Object.values(index).flatMap((file) => filesOf(readManifest(file, target)));
  const used = new Set(['index.json', ...Object.values(index), ...pages]);
  for (const file of readdirSync(target)) if (!used.has(file)) rmSync(join(target, file), { recursive: true });
}

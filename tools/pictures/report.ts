import { statSync } from 'node:fs';
import { join } from 'node:path';
import type { BundleIndex } from '../../engine/assets/manifest';
import { readManifest } from './build';

/** Kilobytes of a level: it has to start at once on a slow network. */
const heavy = 400;
const tooHeavy = 1000;

/** A table of what was built; fails when a level has grown too heavy for a phone. */
export function report(manifests: BundleIndex, target: string): void {
  const rows = Object.entries(manifests).map(([bundle, file]) => {
    const { pages, frames } = readManifest(file, target);
    const bytes = pages.reduce((sum, page) => sum + statSync(join(target, page.file)).size, 0);
    return { bundle, pictures: Object.keys(frames).length, pages: pages.length, kB: Math.ceil(bytes / 1000) };
  });
  console.log(line('bundle', 'pictures', 'pages', 'kB'));
  for (const { bundle, pictures, pages, kB } of rows) console.log(line(bundle, pictures, pages, kB));

  for (const { bundle, kB } of rows.filter((row) => /^l\d+$/.test(row.bundle) && row.kB > heavy)) {
    console.error(`${bundle} has ${kB} kB of pictures: more than ${kB > tooHeavy ? tooHeavy : heavy} is ${kB > tooHeavy ? 'too heavy' : 'a lot'} for a level`);
    if (kB > tooHeavy) process.exitCode = 1;
  }
}

const line = (bundle: string, ...numbers: (string | number)[]): string =>
  bundle.padEnd(20) + numbers.map((number) => `${number}`.padStart(10)).join('');

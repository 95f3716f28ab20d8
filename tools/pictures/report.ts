import { statSync } from 'node:fs';
import { join } from 'node:path';
import type { BundleIndex, Page } from '../../engine/assets/manifest';
import { readManifest } from './build';

/** Kilobytes that a phone loads before a level starts: players wait for them on slow networks. */
const heavy = 300;
const tooHeavy = 600;

/** A table of what was built. Fails when a level has grown too heavy. */
export function report(manifests: BundleIndex, target: string): void {
  const sum = (files: string[]): number => Math.ceil(files.reduce((all, file) => all + statSync(join(target, file)).size, 0) / 1000);
  const weigh = (pages: Page[]): number => sum(pages.map(({ file, small }) => small ?? file));

  console.log(line('bundle', 'pictures', 'pages', 'phone kB', 'late kB', 'large kB'));
  const byNumber = new Intl.Collator('en', { numeric: true }).compare;
  for (const [bundle, file] of Object.entries(manifests).sort(([a], [b]) => byNumber(a, b))) {
    const { pages, frames } = readManifest(file, target);
    const weight = weigh(pages.filter(({ late }) => !late));
    console.log(
      line(
        bundle,
        Object.keys(frames).length,
        pages.length,
        weight,
        weigh(pages.filter(({ late }) => late)),
        sum(pages.filter(({ late }) => !late).map(({ file }) => file)),
      ),
    );
    if (!/^l\d+$/.test(bundle) || weight <= heavy) continue;
    console.error(`${bundle} weighs ${weight} kB: a level should stay below ${heavy} and has to stay below ${tooHeavy}`);
    if (weight > tooHeavy) process.exitCode = 1;
  }
}

const line = (bundle: string, ...numbers: (string | number)[]): string =>
  bundle.padEnd(20) + numbers.map((number) => `${number}`.padStart(10)).join('');

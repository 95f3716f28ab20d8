import { bundles, setAssetBase } from '../../engine';
import type { Measure } from './measure';

/** Every bundle that is built, pictures decoded and ready to be drawn. */
export async function loadBundle(): Promise<Measure[]> {
  setAssetBase('/');
  const names = await fetch('/index.json').then((answer) => answer.json() as Promise<Record<string, string>>, () => ({}));
  const results: Measure[] = [];
  for (const name of Object.keys(names)) {
    bundles.define(name, () => Promise.resolve({}));
    const start = performance.now();
    await bundles.load(name);
    const total = performance.now() - start;
    results.push({ what: `load bundle "${name}"`, script: total, total });
  }
  return results;
}

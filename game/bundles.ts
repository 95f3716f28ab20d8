import { bundles, frames, type BundleContent } from '../engine';
import loading from './resources/loading';
import { Bundles, levelBundle, scriptBundle } from './core/resource/bundle-names';

type ContentModule = { default: BundleContent };

const screens: Record<string, () => Promise<ContentModule>> = {
  loading: async () => ({ default: loading }),
  resources: () => import('./resources'),
  [Bundles.homeform]: () => import('./homeform'),
  [Bundles.gameform]: () => import('./gameform'),
  [Bundles.endform]: () => import('./endform'),
  [Bundles.catHouse]: () => import('./catHouse'),
};

const levels = import.meta.glob<ContentModule>('./levels/*/index.ts');

const levelOf = (path: string): number => Number(path.split('/').at(-2));

/** Tells the engine where each bundle comes from; nothing is loaded yet. */
export function defineBundles(): void {
  for (const [name, load] of Object.entries(screens)) bundles.define(name, async () => (await load()).default);
  for (const [path, load] of Object.entries(levels)) {
    const level = levelOf(path);
    bundles.define(levelBundle(level), async () => (await load()).default);
    // All of its code, so that only pictures are left to load with the level itself.
    bundles.define(scriptBundle(level), async () => {
      await load();
      return {};
    });
  }
  frames.setCommon(['resources', 'loading', Bundles.gameform, Bundles.homeform]);
}

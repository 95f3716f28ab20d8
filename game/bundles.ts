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

/** A level is its folder: index.ts brings the scene, and scripts.ts (from level 41 on) the classes that it uses. */
const levels = import.meta.glob<ContentModule>('./levels/*/index.ts');
const levelScripts = import.meta.glob<Record<string, unknown>>('./levels/*/scripts.ts');

const levelOf = (path: string): number => Number(path.split('/').at(-2));

/** Tells the engine where each bundle comes from; nothing is loaded yet. */
export function defineBundles(): void {
  for (const [name, load] of Object.entries(screens)) bundles.define(name, async () => (await load()).default);
  for (const [path, load] of Object.entries(levels)) bundles.define(levelBundle(levelOf(path)), async () => (await load()).default);
  for (const [path, load] of Object.entries(levelScripts)) {
    bundles.define(scriptBundle(levelOf(path)), async () => ({ scripts: await load() }));
  }
  frames.setCommon(['resources', 'loading', Bundles.gameform, Bundles.homeform]);
}

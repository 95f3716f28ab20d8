import { bundles } from '../../../engine';
import { Lite } from '../lite';
import { Bundles, levelBundle, scriptBundle } from './bundle-names';

type Done = (hasLoadAd: boolean) => void;
type Percent = (percent: number) => void;

interface CacheEntry {
  readonly hasLoadAd: true;
  loaded: boolean;
  callback: (Done | null | undefined)[];
}

/**
 * Loads each bundle once, with everyone who asked for it waiting. A failed load runs the callbacks as well, but
 * leaves no entry: callers test readiness here, and the next request tries again.
 */
export class BundleMgr {
  private static readonly loadCache: Record<string, CacheEntry | null> = {};
  private static levelIndex = 0;
  private static levelLoadArr: number[] = [];

  static get bundleLoadCache(): Readonly<Record<string, CacheEntry | null>> {
    return BundleMgr.loadCache;
  }

  static isLoaded(name: string): boolean {
    return BundleMgr.loadCache[name]?.loaded === true;
  }

  /** Entity prefabs first, then sounds. */
  static loadBundleOnce(name: string, onProgress?: Percent | null, onDone?: Done | null, dir = 'entity', showOverlay = true): void {
    const entry = BundleMgr.newEntry(name, onDone);
    if (!entry) return;
    Lite.resource.loadSubEntity(
      name,
      onProgress,
      (entityError) => {
        if (entityError) BundleMgr.finish(name, entry, false);
        else Lite.resource.loadBundleSound(name, null, (soundError) => BundleMgr.finish(name, entry, !soundError));
      },
      dir,
      showOverlay,
    );
  }

  static loadBundleScriptOnce(name: string, _onProgress?: Percent | null, onDone?: Done | null): void {
    const entry = BundleMgr.newEntry(name, onDone);
    if (!entry) return;
    Lite.resource.loadAssetBundle(name, (error) => {
      if (error) console.warn('---分包加载错误--err>>>>>>>', name, error);
      BundleMgr.finish(name, entry, !error);
    });
  }

  /** The scripts first: the prefabs use their components. */
  static loadRemoteLevelBundle(level: number, showOverlay = true, onDone?: Done | null): void {
    const scripts = scriptBundle(level);
    BundleMgr.loadBundleScriptOnce(scripts, null, () => {
      if (BundleMgr.isLoaded(scripts)) BundleMgr.loadBundleOnce(levelBundle(level), null, onDone, undefined, showOverlay);
    });
  }

  static loadAllLevelBundle(levels: number[]): void {
    BundleMgr.levelIndex = 0;
    BundleMgr.levelLoadArr = levels;
    BundleMgr.loadNextOfAll();
  }

  /** The bundle is loaded again when it is next needed. */
  static forget(name: string): void {
    if (!BundleMgr.loadCache[name]) return;
    BundleMgr.loadCache[name] = null;
    bundles.release(name);
  }

  static readonly loadHomeBundle = shortcut(Bundles.homeform);
  static readonly loadGameBundle = shortcut(Bundles.gameform);
  static readonly loadEndBundle = shortcut(Bundles.endform);
  static readonly loadCatHouseBundle = shortcut(Bundles.catHouse);
  static readonly loadAdBundle = shortcut(Bundles.ad);
  static readonly loadAppBundle = shortcut(Bundles.appbox);
  static readonly loadBoxBundle = shortcut(Bundles.boxform);
  static readonly loadFinishBundle = shortcut(Bundles.finishform);
  static readonly loadMistouchBundle = shortcut(Bundles.mistouch);
  static readonly loadNativeBundle = shortcut(Bundles.nativeform);
  static readonly loadTryBundle = shortcut(Bundles.tryform);

  /** Null when the bundle is there or on its way, and the caller has been told or noted. */
  private static newEntry(name: string, onDone?: Done | null): CacheEntry | null {
    const known = BundleMgr.loadCache[name];
    if (!known) return (BundleMgr.loadCache[name] = { hasLoadAd: true, loaded: false, callback: [onDone] });
    if (known.loaded) onDone?.(known.hasLoadAd);
    else known.callback.push(onDone);
    return null;
  }

  /** The bundle may have been forgotten meanwhile, and asked for again: each load answers those who waited for it. */
  private static finish(name: string, entry: CacheEntry, loaded: boolean): void {
    if (loaded) entry.loaded = true;
    else if (BundleMgr.loadCache[name] === entry) BundleMgr.loadCache[name] = null;
    const waiting = entry.callback;
    entry.callback = [];
    for (const callback of waiting) callback?.(entry.hasLoadAd);
  }

  private static loadNextOfAll(): void {
    const level = BundleMgr.levelLoadArr[BundleMgr.levelIndex];
    if (!level) return;
    const next = () => {
      BundleMgr.levelIndex += 1;
      BundleMgr.loadNextOfAll();
    };
    BundleMgr.loadBundleOnce(levelBundle(level), null, next, undefined, false);
  }
}

/** Completion comes first here. */
function shortcut(bundle: string) {
  return (onDone?: Done | null, onProgress?: Percent | null, showOverlay = true): void =>
    BundleMgr.loadBundleOnce(bundle, onProgress, onDone, 'entity', showOverlay);
}

import { bundles, PageOutdated, scenes, type AssetType, type AssetTypes, type Bundle } from '../../../engine';
import { fetchJson } from '../../../host/http';
import { BaseModule } from '../base-module';
import { events } from '../event/events';
import { FrameworkEvent } from '../event/framework-event';
import { Lite } from '../lite';
import { AudioModule } from '../audio/audio-module';
import { renewPage } from './renew-page';

export type Answer<T> = (error: unknown, asset: T | null) => void;
type Percent = (percent: number) => void;

/** The name of the bundle that holds what every screen may need. */
const RESOURCES = 'resources';

/** Loads assets and bundles. Answers come through callbacks, never inside the asking call. */
export class ResourceModule extends BaseModule {
  /** A path that holds "http" is a remote JSON file, any other lies in the resources. */
  loadAsset<T extends AssetType>(path: string, type: T, answer?: Answer<AssetTypes[T]>): void {
    if (path.includes('http')) reply(fetchJson(path) as Promise<AssetTypes[T]>, answer);
    else this.loadBundleAsset(RESOURCES, path, type, answer);
  }

  loadAssetDir<T extends Exclude<AssetType, 'picture'>>(
    dir: string,
    type: T,
    onProgress?: Percent,
    onDone?: Answer<AssetTypes[T][]>,
  ): void {
    const assets = bundles.load(RESOURCES, (done, total) => onProgress?.(Math.ceil((done / total) * 100)));
    reply(
      assets.then((bundle) => bundle.folder(dir, type)),
      onDone,
    );
  }

  preloadScene(name: string, onProgress?: (finished: number, total: number) => void, onLoaded?: () => void): void {
    // Scenes ship with the code and draw from the resources.
    const loading = bundles.load(RESOURCES, onProgress);
    reply(loading, (error) => {
      if (error) console.warn(`preloadScene "${name}" err`, error);
      onLoaded?.();
    });
  }

  loadScene(name: string): void {
    this.loadAsset(`scene/${name}`, 'prefab', (error, scene) => {
      if (scene) scenes.open(scene);
      else console.error(`there is no scene "${name}"`, error);
    });
  }

  loadAssetBundle(name: string, answer: Answer<Bundle>): void {
    reply(bundles.load(name), answer);
  }

  loadBundleAsset<T extends AssetType>(bundle: string, path: string, type: T, answer?: Answer<AssetTypes[T]>): void {
    reply(
      bundles.load(bundle).then((loaded) => loaded.load(path, type)),
      answer,
    );
  }

  /** The pictures that the home screen could open without. */
  loadRest(): void {
    reply(bundles.loadRest());
  }

  /** Registers the bundle's pooled prefabs. `onDone` gets the error, if there was one. */
  loadSubEntity(bundle: string, onProgress?: Percent | null, onDone?: (error?: unknown) => void, dir = 'entity', showOverlay = true): void {
    if (showOverlay) events.send(FrameworkEvent.SHOW_TRANSITION);
    this.loadFolder(bundle, dir, 'prefab', onProgress, (error, prefabs) => {
      if (showOverlay) events.send(FrameworkEvent.HIDE_TRANSITION);
      for (const prefab of prefabs ?? []) Lite.entity.addPrefab(prefab.name, prefab, true);
      onDone?.(error ?? undefined);
    });
  }

  loadSubForm(bundle: string, onProgress?: Percent | null, onDone?: (error?: unknown) => void, dir = 'form'): void {
    this.loadFolder(bundle, dir, 'prefab', onProgress, (error, prefabs) => {
      if (error) console.warn('loadSubForm err ', error);
      for (const prefab of prefabs ?? []) Lite.ui.addPrefab(prefab.name, prefab, true);
      onDone?.(error ?? undefined);
    });
  }

  loadBundleSound(bundle: string, onProgress?: Percent | null, onDone?: (error?: unknown) => void, dir = 'sound'): void {
    this.loadFolder(bundle, dir, 'sound', onProgress, (error, clips) => {
      for (const clip of clips ?? []) AudioModule.addAudio(clip, bundle);
      onDone?.(error ?? undefined);
    });
  }

  private loadFolder<T extends Exclude<AssetType, 'picture'>>(
    bundle: string,
    dir: string,
    type: T,
    onProgress: Percent | null | undefined,
    onDone: Answer<AssetTypes[T][]>,
  ): void {
    const loading = bundles.load(bundle, (done, total) => onProgress?.((done / total) * 100));
    reply(
      loading.then((loaded) => loaded.folder(dir, type)),
      (error, assets) => {
        if (error) console.warn('---分包加载错误--err>>>>>>>', bundle, String(error));
        onDone(error, assets);
      },
    );
  }
}

/** A fault in the callback is the caller's own and must not look like a failed load. */
function reply<T>(loading: Promise<T>, answer?: Answer<T>): void {
  loading.then(
    (asset) => safely(answer, null, asset),
    (error: unknown) => {
      if (error instanceof PageOutdated) renewPage(error.message);
      safely(answer, error ?? new Error('failed'), null);
    },
  );
}

function safely<T>(answer: Answer<T> | undefined, error: unknown, asset: T | null): void {
  try {
    answer?.(error, asset);
  } catch (fault) {
    console.error('a load callback failed', fault instanceof Error ? fault.stack : fault);
  }
}

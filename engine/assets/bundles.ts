import type { Prefab } from '../scene/describe';
import { sound, type SoundClip } from '../sound/sound';
import { frames } from './frames';
import { loads } from './loads';
import { Pictures } from './pictures';
import type { SpriteFrame } from './sprite-frame';
import { drawnLetters, drawnText, type PlainText, type TextPicture } from './text-picture';

/** What the code of a bundle brings; its pictures come from the atlas of the same name. */
export interface BundleContent {
  /** Lie at the bundle's root, under their names. */
  forms?: readonly Prefab[];
  /** Lie in "entity/". */
  entities?: readonly Prefab[];
  /** Prefabs in any other folder. */
  prefabs?: Record<string, readonly Prefab[]>;
  /** Clips; they lie in "sound/". */
  sounds?: readonly SoundClip[];
  /** Plain values by path. */
  data?: Record<string, unknown>;
  /** Pictures that are written, not drawn, by path. */
  texts?: Record<string, TextPicture>;
  /** A text whose letters are shown one by one: each is a picture under its own name. */
  letters?: PlainText;
}

export interface AssetTypes {
  prefab: Prefab;
  sound: SoundClip;
  json: unknown;
  picture: SpriteFrame;
}
export type AssetType = keyof AssetTypes;

type Source = () => Promise<BundleContent>;
type Progress = (done: number, total: number) => void;

export class Bundle {
  private readonly files = new Map<string, unknown>();
  private readonly sounds: readonly SoundClip[];

  constructor(
    readonly name: string,
    content: BundleContent,
    private readonly pictures: Pictures,
  ) {
    this.sounds = content.sounds ?? [];
    this.addPrefabs('', content.forms);
    this.addPrefabs('entity/', content.entities);
    for (const [folder, prefabs] of Object.entries(content.prefabs ?? {})) this.addPrefabs(`${folder}/`, prefabs);
    for (const clip of this.sounds) this.files.set(`sound:sound/${clip.name}`, clip);
    for (const [path, value] of Object.entries(content.data ?? {})) this.files.set(`json:${path}`, value);
    for (const [path, text] of Object.entries(content.texts ?? {})) frames.addLater(name, path, () => drawnText(path, text));
    if (content.letters) {
      const drawn = drawnLetters(content.letters);
      for (const letter of content.letters.text) frames.addLater(name, letter, () => drawn(letter));
    }
  }

  /** Rejects for a path that the bundle lacks. */
  load<T extends AssetType>(path: string, type: T): Promise<AssetTypes[T]> {
    return loads.track(this.find(path, type));
  }

  private async find<T extends AssetType>(path: string, type: T): Promise<AssetTypes[T]> {
    const asset = type === 'picture' ? await this.pictures.get(path) : this.files.get(`${type}:${path}`);
    if (!asset) throw new Error(`"${this.name}" has no ${type} "${path}"`);
    return asset as AssetTypes[T];
  }

  /** Everything of a type in a folder; a missing folder is an empty list. */
  folder<T extends Exclude<AssetType, 'picture'>>(path: string, type: T): AssetTypes[T][] {
    const start = `${type}:${path}/`;
    return [...this.files].filter(([file]) => file.startsWith(start)).map(([, asset]) => asset as AssetTypes[T]);
  }

  /** The pictures that could wait until the screen stood. */
  loadRest(): Promise<void> {
    return loads.track(this.pictures.loadRest());
  }

  release(): void {
    this.pictures.release();
    sound.release(this.sounds);
  }

  private addPrefabs(folder: string, prefabs: readonly Prefab[] = []): void {
    for (const prefab of prefabs) {
      prefab.bundle = this.name;
      this.files.set(`prefab:${folder}${prefab.name}`, prefab);
    }
  }
}

/** Loads each bundle once. A failure reaches everyone who waits, and the next request tries again. */
class Bundles {
  private readonly sources = new Map<string, Source>();
  private readonly loaded = new Map<string, Promise<Bundle>>();
  /** Who wants to know how far the bundles have come that are on their way. */
  private readonly watchers = new Map<string, Progress[]>();

  define(name: string, source: Source): void {
    this.sources.set(name, source);
  }

  has(name: string): boolean {
    return this.sources.has(name);
  }

  load(name: string, progress: Progress = () => {}): Promise<Bundle> {
    this.watchers.get(name)?.push(progress);
    const known = this.loaded.get(name);
    if (known) return known;
    const watchers = [progress];
    this.watchers.set(name, watchers);
    const tell: Progress = (done, total) => watchers.forEach((watcher) => watcher(done, total));
    const loading = loads
      .track(this.fetch(name, tell))
      .catch((error: unknown) => {
        this.loaded.delete(name);
        throw error;
      })
      .finally(() => this.watchers.delete(name));
    this.loaded.set(name, loading);
    return loading;
  }

  /** Fetches the pictures that bundles could open without: of those named, or of all that were asked for so far. */
  async loadRest(names: Iterable<string> = this.loaded.keys()): Promise<void> {
    const failed = (): void => {};
    await Promise.all([...names].map((name) => this.loaded.get(name)?.then((bundle) => bundle.loadRest(), failed)));
  }

  /** Frees pictures and sounds; those that something still shows stay until it is gone. */
  release(name: string): void {
    const bundle = this.loaded.get(name);
    this.loaded.delete(name);
    void bundle?.then((loaded) => loaded.release()).catch(() => {});
  }

  private async fetch(name: string, progress: Progress): Promise<Bundle> {
    const source = this.sources.get(name);
    if (!source) throw new Error(`there is no bundle "${name}"`);
    const pictures = new Pictures(name);
    const code = source();
    const [content] = await Promise.all([code, pictures.load((done, total) => progress(done, total + 1))]);
    progress(1, 1);
    // Not sooner: whoever makes them would slow down the way to the first picture.
    sound.prepare(content.sounds ?? []);
    return new Bundle(name, content, pictures);
  }
}

export const bundles = new Bundles();

import { fetchFile } from './fetch-file';
import { frames } from './frames';
import type { BundleIndex, BundleManifest } from './manifest';
import { Page } from './page';
import type { SpriteFrame } from './sprite-frame';

/** The built page names it with its version: the browser may still have an older one, whose files are gone. */
const indexFile = (): string => document.querySelector('link[href*="index.json"]')?.getAttribute('href') ?? 'index.json';

const fetchJson = <Content>(file: string): Promise<Content> => fetchFile(file, async (blob) => JSON.parse(await blob.text()) as Content);

let index: Promise<BundleIndex> | null = null;

async function manifestOf(bundle: string): Promise<BundleManifest> {
  index ??= fetchJson<BundleIndex>(indexFile());
  const names = await index.catch((error: unknown) => {
    index = null;
    throw error;
  });
  const file = names[bundle];
  return file ? fetchJson<BundleManifest>(file) : { pages: [], frames: {} };
}

/** Pages that came for one picture are kept up to so many pixels, sixteen megabytes: far more than any screen shows of them. */
const KEPT = 4_000_000;

/** The pictures of one bundle. */
export class Pictures {
  private pages: Page[] = [];
  private entries: BundleManifest['frames'] = {};
  /** Those that came for one picture, the latest first. */
  private asked: Page[] = [];

  constructor(private readonly bundle: string) {}

  async load(progress: (done: number, total: number) => void): Promise<void> {
    const manifest = await manifestOf(this.bundle);
    const pages = manifest.pages.map((page) => new Page(page));
    const early = pages.filter((page) => !page.late);
    let done = 0;
    await Promise.all(early.map((page) => page.load().then(() => progress(++done, early.length))));
    this.pages = pages;
    this.entries = manifest.frames;
    for (const [name, entry] of Object.entries(manifest.frames)) {
      const page = pages[entry[0]]!;
      if (page.late !== 'asked') frames.add(this.bundle, page.frame(name, entry));
    }
  }

  /** What the others could do without. */
  async loadRest(): Promise<void> {
    await Promise.all(this.pages.filter(({ late }) => late === 'soon').map((page) => page.insist()));
  }

  async get(name: string): Promise<SpriteFrame | null> {
    const entry = this.entries[name];
    if (!entry) return frames.in(this.bundle, name);
    const page = this.pages[entry[0]]!;
    if (page.late === 'asked') this.keep(page);
    await page.load();
    const frame = frames.in(this.bundle, name) ?? page.frame(name, entry);
    frames.add(this.bundle, frame);
    return frame;
  }

  release(): void {
    frames.remove(this.bundle);
    for (const page of this.pages) page.release();
    this.pages = [];
    this.entries = {};
  }

  /** The oldest make room: photographs long out of sight. */
  private keep(page: Page): void {
    this.asked = [page, ...this.asked.filter((other) => other !== page)];
    let pixels = 0;
    const isTooMuch = (one: Page): boolean => (pixels += one.pixels) > KEPT;
    const first = this.asked.findIndex(isTooMuch);
    if (first > 0) for (const old of this.asked.splice(first)) old.empty();
  }
}

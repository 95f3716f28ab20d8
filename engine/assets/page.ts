import { ImageSource, Rectangle, Texture } from 'pixi.js';
import { later } from '../time/later';
import { fetchFile, PageOutdated } from './fetch-file';
import { SMALL_SCREEN, type Frame, type Page as PageEntry } from './manifest';
import { SpriteFrame } from './sprite-frame';

const RETRY_MS = 2000;
/** A screen that leaves may take so long. */
const LEAVING = 1;

declare global {
  /** The page knows some pictures in a smaller form that this browser can show, by the names of the usual ones. */
  var smallerPictures: Promise<Record<string, string>> | undefined;
}

const bring = (file: string, signal: AbortSignal): Promise<ImageBitmap> =>
  fetchFile(file, (blob) => createImageBitmap(blob, { premultiplyAlpha: 'premultiply' }), signal);

/** One atlas picture of a bundle. Its pictures can be used from the start: they show nothing until it is in. */
export class Page {
  private readonly file: string;
  private readonly source: ImageSource;
  private loading: Promise<void> | null = null;
  private request = new AbortController();
  private isReleased = false;

  constructor(private readonly entry: PageEntry) {
    const { file, small, size } = entry;
    const isSmall = small !== undefined && matchMedia(SMALL_SCREEN).matches;
    this.file = isSmall ? small : file;
    // Whatever the page's size, everybody measures in pixels of the large one.
    const resolution = isSmall ? 0.5 : 1;
    this.source = new ImageSource({ width: size[0], height: size[1], resolution, alphaMode: 'premultiplied-alpha' });
    this.empty();
  }

  get late(): PageEntry['late'] {
    return this.entry.late;
  }

  get pixels(): number {
    return this.source.pixelWidth * this.source.pixelHeight;
  }

  /** A failed load is forgotten, so that the next request tries again. */
  load(): Promise<void> {
    if (this.loading) return this.loading;
    const loading = this.fetch(this.request.signal);
    loading.catch(() => {
      if (this.loading === loading) this.loading = null;
    });
    return (this.loading = loading);
  }

  /** Until it is in: things that stand already wait for their pictures. */
  async insist(): Promise<void> {
    try {
      await this.load();
    } catch (error) {
      if (error instanceof PageOutdated) throw error;
      if (this.isReleased) return;
      console.warn('a page of pictures did not load', error);
      await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
      await this.insist();
    }
  }

  /** Gives its memory back, or its place on the line. The next load fills it again, also where its pictures are still shown. */
  empty(): void {
    this.request.abort();
    this.request = new AbortController();
    this.loading = null;
    this.source.unload();
    // Some browsers leave pictures of many levels to their garbage collector, until the page is closed over it.
    (this.source.resource as ImageBitmap | null)?.close();
    this.source.resource = null as never;
    // The renderer then takes a clear texture of its size.
    this.source.uploadMethodId = 'none';
  }

  /** Its bundle is gone. What something still shows stays as long as that does. */
  release(): void {
    this.isReleased = true;
    this.source.unload();
    // The renderer listens to what it draws.
    later(LEAVING, () => this.source.listenerCount('update') === 0 && this.empty());
  }

  frame(name: string, [, x, y, w, h, offsetX, offsetY, width, height, density]: Frame): SpriteFrame {
    const texture = new Texture({
      source: this.source,
      frame: new Rectangle(x, y, w, h),
      orig: new Rectangle(0, 0, width * density, height * density),
      trim: new Rectangle(offsetX * density, offsetY * density, w, h),
    });
    return new SpriteFrame(name, texture, width, height, density);
  }

  private async fetch(signal: AbortSignal): Promise<void> {
    const smaller = (await globalThis.smallerPictures)?.[this.file];
    const picture = await (smaller ? bring(smaller, signal).catch(() => bring(this.file, signal)) : bring(this.file, signal));
    if (signal.aborted) {
      picture.close();
      throw new Error(`"${this.file}" came too late`);
    }
    this.source.resource = picture;
    this.source.uploadMethodId = 'image';
    this.source.update();
  }
}

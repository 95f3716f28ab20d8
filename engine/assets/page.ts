import { ImageSource, Rectangle, Texture, type TextureSource } from 'pixi.js';
import { SMALL_SCREEN, type Frame, type Page as PageEntry } from './manifest';
import { fetchFile } from './fetch-file';
import { SpriteFrame } from './sprite-frame';

/** One atlas picture of a bundle, in memory from its first use on. */
export class Page {
  private loading: Promise<TextureSource> | null = null;
  private source: TextureSource | null = null;

  constructor(private readonly entry: PageEntry) {}

  get late(): boolean {
    return this.entry.late === true;
  }

  /** A failed load is forgotten, so that the next request tries again. */
  load(): Promise<TextureSource> {
    this.loading ??= this.fetch().catch((error: unknown) => {
      this.loading = null;
      throw error;
    });
    return this.loading;
  }

  frame(name: string, [, x, y, w, h, offsetX, offsetY, width, height, density]: Frame): SpriteFrame {
    const texture = new Texture({
      source: this.source!,
      frame: new Rectangle(x, y, w, h),
      orig: new Rectangle(0, 0, width * density, height * density),
      trim: new Rectangle(offsetX * density, offsetY * density, w, h),
    });
    return new SpriteFrame(name, texture, width, height, density);
  }

  private async fetch(): Promise<TextureSource> {
    const { file, small } = this.entry;
    const isSmall = small !== undefined && matchMedia(SMALL_SCREEN).matches;
    const blob = await (await fetchFile(isSmall ? small : file)).blob();
    const resource = await createImageBitmap(blob, { premultiplyAlpha: 'premultiply' });
    // Whatever the page's size, everybody measures in pixels of the large one.
    const resolution = isSmall ? 0.5 : 1;
    this.source = new ImageSource({ resource, resolution, alphaMode: 'premultiplied-alpha', autoGenerateMipmaps: false });
    return this.source;
  }
}

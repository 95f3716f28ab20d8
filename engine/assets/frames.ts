import { Texture, type TextureSource } from 'pixi.js';
import { SpriteFrame } from './sprite-frame';

/** A plain surface in any size and colour, for layers that darken or flash. */
const WHITE = new SpriteFrame('white', Texture.WHITE, 1, 1);

/** The pictures in memory, by bundle and name. */
class Frames {
  private readonly byBundle = new Map<string, Map<string, SpriteFrame | (() => SpriteFrame)>>();
  /** Bundles that every scene may draw from, after its own. */
  private common: readonly string[] = [];
  private readonly missing = new Set<string>();

  setCommon(bundles: readonly string[]): void {
    this.common = bundles;
  }

  /** How many pictures are held. */
  get count(): number {
    return [...this.byBundle.values()].reduce((total, { size }) => total + size, 0);
  }

  add(bundle: string, frame: SpriteFrame): void {
    this.own(bundle).set(frame.name, frame);
  }

  /** A picture that is made at its first use. */
  addLater(bundle: string, name: string, make: () => SpriteFrame): void {
    this.own(bundle).set(name, make);
  }

  /**
   * Frees a bundle's pictures on the graphics card. What is still shown goes up there again, and is gone for good with
   * the last thing that shows it.
   */
  remove(bundle: string): void {
    for (const source of this.pages(bundle)) source.unload();
    this.byBundle.delete(bundle);
  }

  /** What the pictures of a bundle lie on, or only some that it shows. */
  pages(bundle: string, names?: readonly string[]): Set<TextureSource> {
    const pages = new Set<TextureSource>();
    const shown = names?.map((name) => this.get(name, bundle)) ?? this.byBundle.get(bundle)?.values() ?? [];
    for (const frame of shown) if (frame && typeof frame !== 'function') pages.add(frame.texture.source);
    return pages;
  }

  /** Pictures of text are made anew, with the letters that are there now. */
  writeAgain(): void {
    for (const pictures of this.byBundle.values()) {
      for (const [name, frame] of pictures) {
        if (typeof frame === 'function' || !frame.writer) continue;
        frame.texture.source.unload();
        pictures.set(name, frame.writer);
      }
    }
  }

  in(bundle: string, name: string): SpriteFrame | null {
    const known = this.byBundle.get(bundle)?.get(name);
    if (typeof known !== 'function') return known ?? null;
    const frame = known();
    frame.writer = known;
    this.add(bundle, frame);
    return frame;
  }

  get(name: string, bundle: string): SpriteFrame | null {
    if (name === WHITE.name) return WHITE;
    const frame = this.in(bundle, name) ?? this.common.map((other) => this.in(other, name)).find((found) => found) ?? null;
    if (!frame && !this.missing.has(name)) {
      this.missing.add(name);
      console.warn(`no picture "${name}" for "${bundle}"`);
    }
    return frame;
  }

  private own(bundle: string): Map<string, SpriteFrame | (() => SpriteFrame)> {
    const known = this.byBundle.get(bundle) ?? new Map<string, SpriteFrame | (() => SpriteFrame)>();
    this.byBundle.set(bundle, known);
    return known;
  }
}

export const frames = new Frames();

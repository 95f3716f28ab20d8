import type { SpriteFrame } from './sprite-frame';

/** The pictures in memory, by bundle and name. */
class Frames {
  private readonly byBundle = new Map<string, Map<string, SpriteFrame>>();
  /** Bundles that every scene may draw from, after its own. */
  private common: readonly string[] = [];
  private readonly missing = new Set<string>();

  setCommon(bundles: readonly string[]): void {
    this.common = bundles;
  }

  add(bundle: string, frame: SpriteFrame): void {
    let own = this.byBundle.get(bundle);
    if (!own) this.byBundle.set(bundle, (own = new Map()));
    own.set(frame.name, frame);
  }

  remove(bundle: string): void {
    this.byBundle.delete(bundle);
  }

  in(bundle: string, name: string): SpriteFrame | null {
    return this.byBundle.get(bundle)?.get(name) ?? null;
  }

  get(name: string, bundle: string): SpriteFrame | null {
    const frame = this.in(bundle, name) ?? this.common.map((other) => this.in(other, name)).find((found) => found) ?? null;
    if (!frame && !this.missing.has(name)) {
      this.missing.add(name);
      console.warn(`no picture "${name}" for "${bundle}"`);
    }
    return frame;
  }
}

export const frames = new Frames();

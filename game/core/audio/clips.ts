import type { SoundClip } from '../../../engine/sound/clip';

/**
 * Clips by name. Two levels may use one name for different sounds, and the next level's bundle arrives while this one
 * still runs: the clip of whoever is on stage goes first, then the latest.
 */
export class Clips {
  private readonly byName = new Map<string, { clip: SoundClip; bundle: string }[]>();

  add(clip: SoundClip, bundle: string): void {
    const others = (this.byName.get(clip.name) ?? []).filter((known) => known.bundle !== bundle);
    this.byName.set(clip.name, [...others, { clip, bundle }]);
  }

  /** `onStage` are bundles, the closest first. */
  find(name: string, onStage: readonly string[]): SoundClip | undefined {
    const known = this.byName.get(name);
    if (!known) console.warn(`no sound "${name}"`);
    const [own] = onStage.flatMap((stage) => known?.filter(({ bundle }) => bundle === stage) ?? []);
    return (own ?? known?.at(-1))?.clip;
  }
}

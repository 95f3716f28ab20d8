import type { SoundClip } from './clip';
import { RATE } from './rate';
import type { Recipe } from './recipe';
import { render, sizeOf } from './render';
import type { Work } from './work';

/** So much of a frame goes into making sounds. */
const MILLISECONDS = 4;

interface Job {
  clip: SoundClip;
  work: Work<AudioBuffer>;
}

/** Makes the sounds from their recipes, a little in each frame, and keeps them. */
export class Recordings {
  private readonly done = new Map<Recipe, AudioBuffer[]>();
  private readonly jobs: Job[] = [];

  prepare(clips: readonly SoundClip[]): void {
    if (!('AudioBuffer' in globalThis)) return;
    for (const clip of clips) {
      if (this.done.has(clip.recipe)) continue;
      this.done.set(clip.recipe, []);
      const { takes = 1 } = clip.recipe;
      for (let take = 0; take < takes; take++) this.jobs.push({ clip, work: record(clip.recipe, take) });
    }
    // The music takes as long to make as all the effects together, and a click must not wait for it.
    this.jobs.sort((a, b) => a.clip.duration - b.clip.duration);
  }

  /** One of the clip's takes, or null while none is made; `luck` from 0 to 1 picks it. */
  find(clip: SoundClip, luck: number): AudioBuffer | null {
    const takes = this.done.get(clip.recipe);
    if (!takes) this.prepare([clip]);
    return takes?.[Math.floor(luck * takes.length)] ?? null;
  }

  /** The system's own time on purpose: this is about the phone's work, whatever time it is in the game. */
  work(): void {
    if (!this.jobs.length) return;
    const end = performance.now() + MILLISECONDS;
    while (this.jobs.length && performance.now() < end) {
      const step = this.jobs[0]!.work.next();
      if (step.done) this.done.get(this.jobs.shift()!.clip.recipe)!.push(step.value);
    }
  }
}

/** Made where it will be played from: the music is too large to copy within one frame. */
function* record(recipe: Recipe, take: number): Work<AudioBuffer> {
  const buffer = new AudioBuffer({ length: sizeOf(recipe), sampleRate: RATE });
  yield* render(recipe, take, buffer.getChannelData(0));
  return buffer;
}

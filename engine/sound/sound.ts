import type { SoundClip } from './clip';
import { Hand } from './hand';
import { Playback } from './playback';
import { Recordings } from './recordings';
import { Speaker } from './speaker';
import { Turns } from './turns';

export type { SoundClip };

export interface EffectOptions {
  loop?: boolean;
  /** Called with the effect's id once it has played to its end, but not when it is stopped. */
  onEnd?: ((id: number) => void) | null;
}

/** More of one clip at the same time would only be louder. */
const VOICES_PER_CLIP = 4;

/**
 * Plays effects, and music on a channel of its own. What plays and when it ends follows the game's time alone, so a
 * silent phone and a test that runs fast see the same as everyone.
 */
export class Sound {
  private readonly speaker = new Speaker();
  private readonly recordings = new Recordings();
  private readonly effects = new Map<number, Playback>();
  private readonly ended: Playback[] = [];
  private readonly turns = new Turns();
  private readonly hand = new Hand();
  private seconds = 0;
  private music: Playback | null = null;
  private isMusicPaused = false;
  private lastId = 0;

  /** Readies the output, so that the first touch only has to let it sound. */
  open(): void {
    this.speaker.open();
  }

  /** Has clips made before their first play. */
  prepare(clips: readonly SoundClip[]): void {
    this.recordings.prepare(clips);
  }

  /** They may be forgotten, once for each time that they were prepared. */
  release(clips: readonly SoundClip[]): void {
    this.recordings.release(clips);
  }

  playEffect(clip: SoundClip, { loop = false, onEnd = null }: EffectOptions = {}): number {
    const { recipe } = clip;
    const take = recipe.inTurn === undefined ? undefined : this.turns.next(recipe, this.seconds);
    const effect = new Playback(++this.lastId, clip, loop, onEnd, take);
    this.effects.set(effect.id, effect);
    this.limitVoices(effect);
    effect.follow(this.hand.loudness);
    effect.hear(this.speaker, this.recordings, 'effect');
    return effect.id;
  }

  /** What has just begun was the last of its kind: of takes that come in turn, it gets the one that is kept for that. */
  endTurns(): void {
    for (const effect of this.effects.values()) {
      const { recipe } = effect.clip;
      if (effect.isNew && recipe.inTurn !== undefined) effect.change(this.turns.end(recipe));
    }
  }

  stopEffect(id: number): void {
    this.effects.get(id)?.silence();
    this.effects.delete(id);
  }

  isPlaying(id: number): boolean {
    return this.effects.has(id) || (this.music?.id === id && !this.isMusicPaused);
  }

  playMusic(clip: SoundClip, loop = true): number {
    this.stopMusic();
    this.music = new Playback(++this.lastId, clip, loop, null);
    this.music.hear(this.speaker, this.recordings, 'music');
    return this.music.id;
  }

  stopMusic(): void {
    this.music?.silence();
    this.music = null;
    this.isMusicPaused = false;
  }

  pauseMusic(): void {
    this.music?.silence();
    this.isMusicPaused = this.music !== null;
  }

  resumeMusic(): void {
    this.isMusicPaused = false;
  }

  get musicState(): 'stopped' | 'playing' | 'paused' {
    if (!this.music) return 'stopped';
    return this.isMusicPaused ? 'paused' : 'playing';
  }

  /** From 0 to 1, heard at once. */
  get effectVolume(): number {
    return this.speaker.getVolume('effect');
  }

  set effectVolume(volume: number) {
    this.speaker.setVolume('effect', volume);
  }

  get musicVolume(): number {
    return this.speaker.getVolume('music');
  }

  set musicVolume(volume: number) {
    this.speaker.setVolume('music', volume);
  }

  /** For a hidden tab; what plays goes on from the same place afterwards. */
  suspend(): void {
    this.speaker.suspend();
  }

  resume(): void {
    this.speaker.resume();
  }

  /** Called by every frame with the game's seconds since the last one. */
  update(seconds: number): void {
    this.recordings.work();
    this.seconds += seconds;
    this.hand.update(seconds);
    this.updateMusic(seconds);
    if (this.effects.size) this.updateEffects(seconds);
  }

  private updateMusic(seconds: number): void {
    if (!this.music || this.isMusicPaused) return;
    this.music.advance(seconds);
    if (this.music.isOver) this.stopMusic();
    else this.music.hear(this.speaker, this.recordings, 'music');
  }

  private updateEffects(seconds: number): void {
    for (const effect of this.effects.values()) {
      effect.advance(seconds);
      if (effect.isOver) this.ended.push(effect);
      else {
        effect.follow(this.hand.loudness);
        effect.hear(this.speaker, this.recordings, 'effect');
      }
    }
    // A callback may start or stop effects, so they wait until the list is through.
    for (const effect of this.ended) {
      if (!this.effects.delete(effect.id)) continue;
      effect.end();
      effect.onEnd?.(effect.id);
    }
    this.ended.length = 0;
  }

  /** Where too many sound already, the oldest makes room; of those that start in one frame, the last ones do. */
  private limitVoices(newest: Playback): void {
    const { recipe } = newest.clip;
    const heard = [...this.effects.values()].filter((effect) => effect.clip.recipe === recipe && !effect.isMuted);
    const [oldest] = heard;
    if (oldest && heard.length > VOICES_PER_CLIP) (oldest.isNew ? newest : oldest).mute();
  }
}

export const sound = new Sound();

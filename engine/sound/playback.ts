import { drawApart, random } from '../time/random';
import type { SoundClip } from './clip';
import type { Recordings } from './recordings';
import type { Channel, Speaker, Voice } from './speaker';
import { takesOf } from './takes';

/** By how much each play strays in pitch, so that many at once sound like many. */
const VARY = 0.02;

/** Of the row that sounds draw from: one more or less of them changes nothing in the game. */
let luck = 1;

/** One clip that plays in the game's time. It may be heard later than it starts, or never. */
export class Playback {
  private take: number;
  private readonly pitch: number;
  private elapsed = 0;
  private heard = 0;
  private voice: Voice | null = null;
  /** Of long music, the beginning is heard first. */
  private isWhole = false;
  private volume = 1;
  isMuted = false;

  constructor(
    readonly id: number,
    readonly clip: SoundClip,
    readonly loop: boolean,
    readonly onEnd: ((id: number) => void) | null,
    take?: number,
  ) {
    let [which, stray] = [0, 0];
    luck = drawApart(luck, () => ([which, stray] = [random(), random()]));
    this.take = take ?? Math.floor(which * takesOf(clip.recipe));
    this.pitch = 1 + (clip.recipe.vary ?? VARY) * (2 * stray - 1);
  }

  get isNew(): boolean {
    return this.elapsed === 0;
  }

  get isOver(): boolean {
    const { strokes = 1 } = this.clip.recipe;
    return !this.loop && this.elapsed >= this.clip.duration / strokes;
  }

  advance(seconds: number): void {
    this.elapsed += seconds;
    if (this.voice) this.heard += seconds;
  }

  /**
   * Goes on where it was last heard, and from its beginning to the whole once that is made. Does nothing while the clip is
   * in the making or the speaker waits for a touch.
   */
  hear(speaker: Speaker, recordings: Recordings, channel: Channel): void {
    if ((this.voice && this.isWhole) || this.isMuted || !speaker.ready) return;
    const buffer = recordings.find(this.clip, this.take);
    if (!buffer || buffer === this.voice?.buffer) return;
    const { loop, pitch, volume } = this;
    const from = this.voice?.position ?? this.heard;
    this.voice?.stop();
    this.isWhole = buffer.duration > this.clip.duration - 1;
    this.voice = speaker.play(buffer, { channel, loop: loop && this.isWhole, pitch, volume, from: from % buffer.duration });
  }

  /** To another take, before anything was heard of this one. */
  change(take: number): void {
    this.take = take;
    this.silence();
  }

  /** As loud as the hand that makes it. */
  follow(loudness: number): void {
    if (!this.clip.recipe.strokes || !this.loop || loudness === this.volume) return;
    this.volume = loudness;
    this.voice?.setVolume(loudness);
  }

  /** Its time has passed. Only one stroke of several has to be cut off: whatever else came late may ring out. */
  end(): void {
    if (this.clip.recipe.strokes) this.silence();
  }

  silence(): void {
    this.voice?.stop();
    this.voice = null;
  }

  /** It plays on in the game, but is heard no more. */
  mute(): void {
    this.isMuted = true;
    this.silence();
  }
}

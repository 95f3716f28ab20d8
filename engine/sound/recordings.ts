import type { SoundClip } from './clip';
import { lengthOf } from './length';
import { RATE } from './rate';
import type { Recipe } from './recipe';
import { render, type Order } from './render';
import { takesOf } from './takes';
import type { Work } from './work';

/** So much of a frame goes into sounds: into taking them over from the worker or, where none runs, into making them. */
const MILLISECONDS = 4;
/** So many samples are copied at once: the music is too large for one frame. */
const SLICE = 2 ** 18;

/** Music starts with its first seconds while the rest is made. */
const LONG = 20;
const BEGINNING = 5;
/** So many orders lie with the worker, which never waits for this thread then. The others may still be overtaken. */
const AHEAD = 3;
/** Milliseconds from its first order to its first answer. A worker whose code is still on its way then may wait for ever. */
const PATIENCE = 15_000;

/** Has the sounds made from their recipes, in the order in which they are asked for but long music last, and keeps them. */
export class Recordings {
  private readonly done = new Map<Recipe, AudioBuffer[]>();
  /** How often each was prepared and not released again. */
  private readonly holders = new Map<Recipe, number>();
  /** Asked for and not made yet. */
  private orders: Order[] = [];
  /** How many of them the worker has. */
  private sent = 0;
  private readonly copies: Work[] = [];
  private maker: Worker | null = null;
  private silence: ReturnType<typeof setTimeout> | undefined;
  /** What this thread is at, where no worker runs. */
  private own: Work<Float32Array<ArrayBuffer>> | null = null;

  prepare(clips: readonly SoundClip[]): void {
    for (const { recipe } of clips) this.holders.set(recipe, (this.holders.get(recipe) ?? 0) + 1);
    this.make(clips);
  }

  /** Makes room: a recording that nobody holds any more is made anew at its next play. */
  release(clips: readonly SoundClip[]): void {
    for (const { recipe } of clips) {
      const left = (this.holders.get(recipe) ?? 0) - 1;
      if (left > 0) this.holders.set(recipe, left);
      else {
        this.holders.delete(recipe);
        this.done.delete(recipe);
        this.orders = this.orders.filter((order, index) => index < Math.max(1, this.sent) || order.recipe !== recipe);
      }
    }
  }

  /** A take of the clip, or the beginning of it, or null while neither is made. */
  find(clip: SoundClip, take: number): AudioBuffer | null {
    const takes = this.done.get(clip.recipe);
    if (!takes) this.make([clip]);
    return takes?.[take] ?? null;
  }

  /** The system's own time on purpose: this is about the phone's work, whatever time it is in the game. */
  work(): void {
    if (!this.copies.length && (this.maker || !this.orders.length)) return;
    const end = performance.now() + MILLISECONDS;
    while (this.copies.length && performance.now() < end) if (this.copies[0]!.next().done) this.copies.shift();
    if (this.maker) return;
    while (this.orders.length && performance.now() < end) {
      this.own ??= render(this.orders[0]!);
      const step = this.own.next();
      if (!step.done) continue;
      this.own = null;
      this.take(step.value);
    }
  }

  private make(clips: readonly SoundClip[]): void {
    if (!('AudioBuffer' in globalThis)) return;
    if (this.orders.length === 0 && !this.maker) this.hire();
    for (const { recipe } of clips) {
      if (this.done.has(recipe)) continue;
      this.done.set(recipe, []);
      for (let take = 0; take < takesOf(recipe); take++) {
        if (lengthOf(recipe) > LONG) this.order({ recipe, take, beginning: BEGINNING });
        this.order({ recipe, take });
      }
    }
    this.send();
  }

  private order(order: Order): void {
    const isLong = (one: Order) => !one.beginning && lengthOf(one.recipe) > LONG;
    const overtaken = isLong(order) ? -1 : this.orders.findIndex((one, index) => index >= Math.max(1, this.sent) && isLong(one));
    this.orders.splice(overtaken < 0 ? this.orders.length : overtaken, 0, order);
  }

  private send(): void {
    while (this.maker && this.sent < Math.min(AHEAD, this.orders.length)) {
      this.maker.postMessage(this.orders[this.sent++]);
      this.silence ??= setTimeout(this.dismiss, PATIENCE);
    }
  }

  private hire(): void {
    if (!('Worker' in globalThis)) return;
    const maker = new Worker(new URL('./maker.ts', import.meta.url), { type: 'module' });
    maker.onmessage = ({ data }: MessageEvent<Float32Array<ArrayBuffer>>) => {
      clearTimeout(this.silence);
      this.take(data);
    };
    // It could not be loaded, or the browser is too old for it.
    maker.onerror = this.dismiss;
    this.maker = maker;
  }

  private readonly dismiss = (): void => {
    clearTimeout(this.silence);
    this.silence = undefined;
    this.maker?.terminate();
    this.maker = null;
  };

  /** The oldest order is ready. */
  private take(samples: Float32Array<ArrayBuffer>): void {
    const { recipe, take } = this.orders.shift()!;
    this.sent = Math.max(0, this.sent - 1);
    this.send();
    const takes = this.done.get(recipe);
    if (takes) this.copies.push(this.copy(samples, takes, take));
  }

  private *copy(samples: Float32Array<ArrayBuffer>, takes: AudioBuffer[], take: number): Work {
    const buffer = new AudioBuffer({ length: samples.length, sampleRate: RATE });
    for (let start = 0; start < samples.length; start += SLICE) {
      if (start > 0) yield;
      buffer.copyToChannel(samples.subarray(start, start + SLICE), 0, start);
    }
    takes[take] = buffer;
  }
}

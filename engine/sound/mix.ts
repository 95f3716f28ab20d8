import type { Chance } from './chance';
import { valueAt } from './curve';
import { ownLength } from './length';
import { readNotes } from './notes';
import { perform } from './perform';
import { RATE } from './rate';
import type { Curve, Instrument, Part, Repeat, Tune } from './recipe';
import type { Work } from './work';

const SOFT_NOTE = 0.55;

/** No hand strikes twice alike. */
const UNEVEN = 0.2;

/** Lays the parts of a recipe over one another. In a loop, what runs past the end goes on at the start. */
export class Mix {
  constructor(
    private readonly samples: Float32Array,
    private readonly loop: number | undefined,
    private readonly chance: Chance,
  ) {}

  *add(parts: readonly Part[], at = 0, volume = 1, pitch = 1): Work {
    for (const part of parts) {
      const start = at + (part.at ?? 0);
      if ('repeat' in part) yield* this.repeat(part, start, volume, pitch);
      else if ('notes' in part) yield* this.tune(part, start, volume);
      else {
        const strayed = pitch * (1 + (part.stray ?? 0) * this.chance.next());
        this.lay(yield* perform({ ...part, hz: times(part.hz, strayed) }, this.loop, this.chance), start, volume);
      }
    }
  }

  private *repeat(part: Repeat, at: number, volume: number, pitch: number): Work {
    const { repeat, every, parts, loose = 0, climb = 1 } = part;
    for (let i = 0; i < repeat; i++) {
      const start = at + (i + loose * Math.abs(this.chance.next())) * every;
      const share = valueAt(part.volume ?? 1, i / Math.max(1, repeat - 1));
      yield* this.add(parts, start, volume * share, pitch * climb ** i);
    }
  }

  /** Each note is performed once, however often the tune comes back to it. */
  private *tune({ on, volume: share = 1, ...tune }: Tune, at: number, volume: number): Work {
    const performed = new Map<string, Float32Array>();
    for (const note of readNotes({ on, ...tune })) {
      if (!this.loop && at + note.at >= this.end) continue;
      const length = ownLength(on) ?? note.length;
      const key = `${note.hz} ${length}`;
      let samples = performed.get(key);
      if (!samples) {
        samples = yield* perform({ ...on, hz: note.hz ?? on.hz, length } as Instrument, this.loop, this.chance);
        performed.set(key, samples);
      }
      const strength = (note.soft ? SOFT_NOTE : 1) * (1 - UNEVEN * Math.abs(this.chance.next()));
      this.lay(samples, at + note.at, volume * share * strength);
      yield;
    }
  }

  private get end(): number {
    return this.samples.length / RATE;
  }

  private lay(samples: Float32Array, at: number, volume: number): void {
    const mixed = this.samples;
    let place = Math.round(at * RATE);
    if (this.loop) place %= mixed.length;
    const fitting = samples.subarray(0, mixed.length - place);
    for (let i = 0; i < fitting.length; i++) mixed[place + i]! += fitting[i]! * volume;
    if (this.loop && fitting.length < samples.length) this.lay(samples.subarray(fitting.length), 0, volume);
  }
}

function times(curve: Curve, factor: number): Curve {
  return typeof curve === 'number' ? curve * factor : curve.map((value) => value * factor);
}

import type { Chance } from './chance';
import { valueAt } from './curve';
import { readNotes } from './notes';
import { perform } from './perform';
import { RATE } from './rate';
import type { Curve, Instrument, Part, Repeat, Tune } from './recipe';
import type { Work } from './work';

const SOFT_NOTE = 0.55;

/** Lays the parts of a recipe over one another. In a loop, what runs past the end goes on at the start. */
export class Mix {
  readonly samples: Float32Array;

  constructor(
    length: number,
    private readonly loop: number | undefined,
    private readonly chance: Chance,
  ) {
    this.samples = new Float32Array(Math.round(length * RATE));
  }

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

  private *repeat({ repeat, every, parts, loose = 0, climb = 1, volume: share = 1 }: Repeat, at: number, volume: number, pitch: number): Work {
    for (let i = 0; i < repeat; i++) {
      const start = at + (i + loose * Math.abs(this.chance.next())) * every;
      yield* this.add(parts, start, volume * valueAt(share, i / Math.max(1, repeat - 1)), pitch * climb ** i);
    }
  }

  /** Each pitch is performed once, however often the tune comes back to it. */
  private *tune(tune: Tune, at: number, volume: number): Work {
    const performed = new Map<number | null, Float32Array>();
    for (const note of readNotes(tune)) {
      let samples = performed.get(note.hz);
      if (!samples) {
        samples = yield* perform({ ...tune.on, hz: note.hz ?? tune.on.hz } as Instrument, this.loop, this.chance);
        performed.set(note.hz, samples);
      }
      this.lay(samples, at + note.at, volume * (tune.volume ?? 1) * (note.soft ? SOFT_NOTE : 1));
      yield;
    }
  }

  private lay(samples: Float32Array, at: number, volume: number): void {
    const { length } = this.samples;
    let place = Math.round(at * RATE);
    if (this.loop) place %= length;
    for (let i = 0; i < samples.length; i++, place++) {
      if (place >= length) {
        if (!this.loop) return;
        place = 0;
      }
      this.samples[place] += samples[i] * volume;
    }
  }
}

function times(curve: Curve, factor: number): Curve {
  return typeof curve === 'number' ? curve * factor : curve.map((value) => value * factor);
}

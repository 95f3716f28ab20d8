import { RATE } from './rate';
import type { Work } from './work';

/** How long a sound may still be heard in its room. */
export const ROOM_TAIL = 0.35;

const SLICE = 2048;

/** A small furnished room: four echoes between soft walls, then two short ones that blur them. */
const WALLS = [0.0297, 0.0371, 0.0411, 0.0437];
const BLURS = [0.005, 0.0017];

/** What a wall gives back, and how much of the edge it swallows. */
const GIVES_BACK = 0.74;
const SWALLOWS = 0.45;

class Echo {
  private readonly line: Float32Array;
  private place = 0;
  private soft = 0;

  constructor(seconds: number) {
    this.line = new Float32Array(Math.round(seconds * RATE));
  }

  /** Adds to `heard` what comes back from the wall. */
  reflect(samples: Float32Array, heard: Float32Array): void {
    const { line } = this;
    let { place, soft } = this;
    for (let i = 0; i < samples.length; i++) {
      const back = line[place]!;
      heard[i]! += back;
      soft += (1 - SWALLOWS) * (back - soft);
      line[place] = samples[i]! + soft * GIVES_BACK;
      place = place + 1 === line.length ? 0 : place + 1;
    }
    this.place = place;
    this.soft = soft;
  }

  /** Smears `heard` in place without changing its colour. */
  blur(heard: Float32Array): void {
    const { line } = this;
    let { place } = this;
    for (let i = 0; i < heard.length; i++) {
      const input = heard[i]!;
      const smeared = line[place]! - input * 0.5;
      heard[i] = smeared;
      line[place] = input + smeared * 0.5;
      place = place + 1 === line.length ? 0 : place + 1;
    }
    this.place = place;
  }
}

/** Adds the room to a sound in place. A loop's room already rings with the loop's end when it starts. */
export function* addRoom(samples: Float32Array, amount: number, isLoop: boolean): Work {
  const walls = WALLS.map((seconds) => new Echo(seconds));
  const blurs = BLURS.map((seconds) => new Echo(seconds));
  const share = amount / WALLS.length;
  const hear = (slice: Float32Array): Float32Array => {
    const heard = new Float32Array(slice.length);
    for (const wall of walls) wall.reflect(slice, heard);
    for (const blur of blurs) blur.blur(heard);
    return heard;
  };
  if (isLoop) {
    const tail = samples.slice(-Math.round(ROOM_TAIL * RATE));
    for (let start = 0; start < tail.length; start += SLICE) hear(tail.subarray(start, start + SLICE));
  }
  for (let start = 0; start < samples.length; start += SLICE) {
    const slice = samples.subarray(start, start + SLICE);
    const heard = hear(slice);
    for (let i = 0; i < slice.length; i++) slice[i]! += heard[i]! * share;
    yield;
  }
  if (!isLoop) fadeOut(samples.subarray(-SLICE));
}

/** The walls still give back a little when the time is up, and an end that is cut off clicks. */
function fadeOut(end: Float32Array): void {
  for (let i = 0; i < end.length; i++) end[i]! *= 1 - (i + 1) / end.length;
}

import { RATE } from './rate';
import type { Work } from './work';

/** How long a sound may still be heard in its room. */
export const ROOM_TAIL = 0.35;

const SLICE = 8192;

/** A small furnished room: four echoes between soft walls, blurred by two more that follow. */
const WALLS = [0.0297, 0.0371, 0.0411, 0.0437];
const BLURS = [0.005, 0.0017];
const WALL_KEEPS = 0.74;
const WALL_SOFTENS = 0.45;

class Echo {
  private readonly line: Float32Array;
  private place = 0;
  private softened = 0;

  constructor(seconds: number) {
    this.line = new Float32Array(Math.round(seconds * RATE));
  }

  offWall(input: number): number {
    const heard = this.line[this.place];
    this.softened += (1 - WALL_SOFTENS) * (heard - this.softened);
    this.keep(input + this.softened * WALL_KEEPS);
    return heard;
  }

  blurred(input: number): number {
    const heard = this.line[this.place];
    this.keep(input + heard * 0.5);
    return heard - input * 0.5;
  }

  private keep(sample: number): void {
    this.line[this.place] = sample;
    this.place = this.place + 1 === this.line.length ? 0 : this.place + 1;
  }
}

/** Adds the room to a sound in place. A loop's room already rings with the loop's end when it starts. */
export function* addRoom(samples: Float32Array, amount: number, isLoop: boolean): Work {
  const walls = WALLS.map((seconds) => new Echo(seconds));
  const blurs = BLURS.map((seconds) => new Echo(seconds));
  const share = (amount * 0.6) / WALLS.length;
  const hear = (input: number): number => {
    let heard = 0;
    for (const wall of walls) heard += wall.offWall(input);
    for (const blur of blurs) heard = blur.blurred(heard);
    return heard * share;
  };
  if (isLoop) for (const sample of samples.subarray(-Math.round(ROOM_TAIL * RATE))) hear(sample);
  for (let i = 0; i < samples.length; i++) {
    samples[i] += hear(samples[i]);
    if (i % SLICE === SLICE - 1) yield;
  }
}

import { anyOf, random } from '../time/random';

/** One number, or any between the two. */
export type Range = number | readonly [low: number, high: number];
/** What a value does in a particle's life: nothing, or through these in equal steps. */
export type Course = number | readonly [number, ...number[]];

/** What a particle effect looks like. Only the picture is needed. */
export interface Emission {
  /** Picture names, one drawn for each particle. */
  shows: string | readonly string[];
  /** Particles for each second. */
  rate?: number;
  /** Particles at once, at the start. */
  burst?: number;
  /** Seconds until no more come; it goes on for ever unless told. */
  duration?: number;
  /** Seconds that a particle lasts. */
  life?: Range;
  speed?: Range;
  /** Where they fly, in degrees (90 is up), and how far to either side of that. */
  angle?: number;
  spread?: number;
  /** Pull towards the ground; negative lets them rise. */
  gravity?: number;
  /** Part of the speed that the air takes in each second. */
  drag?: number;
  /** They start anywhere in a box of this size around the node. */
  area?: readonly [width: number, height: number];
  /** How large one is drawn, for its whole life. */
  size?: Range;
  /** 1 is as drawn. */
  scale?: Course;
  opacity?: Course;
  /** Degrees at the start, and for each second. */
  turn?: Range;
  spin?: Range;
  /** Instead of both: the lower end of its picture flies ahead. */
  faces?: boolean;
  /** One is drawn for each particle. */
  tint?: number | readonly number[];
  /** 'world' leaves them behind when the node moves on. */
  space?: 'local' | 'world';
  max?: number;
  /** They run over a thing, and end where `Particles.holds` says that there is none. */
  clings?: boolean;
}

export function draw(range: Range): number {
  return typeof range === 'number' ? range : range[0] + (range[1] - range[0]) * random();
}

export function oneOf<T extends string | number>(choice: T | readonly T[]): T {
  return typeof choice === 'object' ? anyOf(choice) : choice;
}

export function courseAt(course: Course, part: number): number {
  if (typeof course === 'number') return course;
  const place = part * (course.length - 1);
  const index = Math.min(Math.floor(place), course.length - 2);
  return index < 0 ? course[0] : course[index]! + (course[index + 1]! - course[index]!) * (place - index);
}

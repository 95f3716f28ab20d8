import type { Emission, Place } from '../../../engine';

/*
 * What water is made of: thin half-clear streaks, a crown of beads and a breath of mist where they land, and runnels on
 * their way down the thing. `jets.ts` and the common effects put them together.
 */
export interface Way {
  from: Place;
  to: Place;
}

export interface Stream {
  /** 1 is the soft rain of a shower head; 2 is a hose. */
  strength?: number;
  /** How wide it leaves the tool. */
  width?: number;
  /** The colour of the water, and what runs down the thing: dirt comes along. */
  tint?: Emission['tint'];
  runs?: Emission['tint'];
}

/** Streaks that need `seconds` for the way. */
export function streaks({ from, to }: Way, { strength = 1, width = 56, tint }: Stream): Emission {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const length = Math.hypot(dx, dy);
  const seconds = 0.24 / strength;
  const speed = length / seconds;
  // A streak is no longer than half its way.
  const size = Math.min(1, length / 200);
  return {
    shows: 'streak',
    rate: 52 * strength,
    life: [seconds * 0.8, seconds],
    speed: [speed * 0.95, speed * 1.05],
    angle: (Math.atan2(dy, dx) * 180) / Math.PI,
    spread: 4,
    faces: true,
    area: [width, width * 0.4],
    size: [size * 0.6, size],
    opacity: [0, 1, 0.9, 0.7],
    tint,
  };
}

/** Where it lands: beads that are thrown up, rings and mist. */
export const splash = ({ strength = 1, width = 56, tint }: Stream): Emission[] => [
  {
    shows: 'mist',
    rate: 16,
    life: [0.35, 0.6],
    speed: [20, 70],
    spread: 180,
    area: [width, 20],
    size: [0.5, 0.9 * strength],
    scale: [0.4, 1.3],
    opacity: [0, 0.9, 0],
    tint,
  },
  { shows: 'ripple', rate: 12, life: 0.35, area: [width * 1.3, 40], size: [0.4, 0.8], scale: [0.3, 1.2], opacity: [1, 0], tint },
  {
    shows: 'bead',
    rate: 44 * strength,
    life: [0.22, 0.42],
    speed: [90 * strength, 230 * strength],
    spread: 72,
    gravity: 900,
    faces: true,
    area: [width, 16],
    size: [0.4, 0.9],
    opacity: [1, 1, 0],
    tint,
  },
];

/** They keep to the thing, and end where it does. */
export const runnels = ({ width = 56, runs }: Stream): Emission => ({
  shows: 'runnel',
  rate: 9,
  life: [0.7, 1.2],
  speed: [50, 130],
  angle: -90,
  gravity: 90,
  area: [width * 1.4, 30],
  size: [0.45, 0.9],
  scale: [0.5, 1, 1],
  opacity: [0, 1, 0.9, 0],
  tint: runs,
  space: 'world',
  clings: true,
});

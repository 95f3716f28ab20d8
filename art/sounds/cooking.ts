import type { Recipe } from '../../engine/sound/recipe';
import { bubble, scatter } from './gestures';

/** What boils, fries and is slurped. */
export const cooking = {
  打蛋: {
    loop: 0.6,
    volume: 0.6,
    parts: [
      { noise: 'band', hz: [600, 1100, 600], length: 0.26, attack: 0.06, release: 0.12 },
      { noise: 'band', hz: [520, 950, 520], at: 0.3, length: 0.26, attack: 0.06, release: 0.12 },
      { bell: 4, hz: 1500, at: 0.08, ring: 0.07, volume: 0.16 },
      { bell: 4, hz: 1400, at: 0.38, ring: 0.07, volume: 0.16 },
    ],
  },
  滴: { volume: 0.7, parts: [{ tone: 'sine', hz: 1320, length: 0.09, attack: 0.005, release: 0.04 }, { tone: 'sine', hz: 1760, at: 0.1, length: 0.1, attack: 0.005, release: 0.06 }] },
  油炸食物: {
    loop: 2,
    volume: 0.5,
    parts: [
      { noise: 'band', hz: 2100, narrow: 0.6, swell: [7, 0.25], volume: 0.45 },
      { noise: 'band', hz: 900, narrow: 0.7, swell: [3, 0.3], volume: 0.5 },
      scatter(26, 2, { ...bubble, hz: [500, 900, 1200] }, 0.3),
    ],
  },
  水煮: {
    loop: 2,
    volume: 0.6,
    parts: [scatter(30, 2, { ...bubble, hz: [180, 300, 420] }, 0.6), { noise: 'band', hz: 500, narrow: 0.8, swell: [2, 0.35], volume: 0.3 }],
  },
  嗦粉: {
    volume: 0.75,
    parts: [
      { noise: 'band', hz: [700, 1500, 2300], length: 0.75, attack: 0.1, release: 0.06, volume: 0.7 },
      { tone: 'sine', hz: [320, 700, 1100], length: 0.75, attack: 0.12, release: 0.05, vibrato: [24, 0.05], volume: 0.25 },
      { tone: 'sine', hz: [900, 420], at: 0.78, ring: 0.08, volume: 0.5 },
    ],
  },
} as const satisfies Record<string, Recipe>;

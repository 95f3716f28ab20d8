import type { Recipe } from '../../engine/sound/recipe';
import { scatter } from './gestures';

export const machines = {
  // A razor that runs in the hand.
  震动: {
    loop: 1,
    volume: 0.5,
    parts: [
      { tone: 'buzz', hz: 178, dull: 1800, swell: [15, 0.3] },
      { tone: 'triangle', hz: 535, volume: 0.25, swell: [15, 0.3] },
      { noise: 'band', hz: 2400, grit: 178, volume: 0.4 },
    ],
  },
  // It bites: the motor slows down and hair crackles.
  剃毛: {
    takes: 2,
    volume: 0.6,
    parts: [
      { tone: 'buzz', hz: [190, 168, 175, 190], dull: 1800, length: 0.9, attack: 0.06, release: 0.12, volume: 0.7 },
      { noise: 'band', hz: [2200, 3000, 2400], grit: 420, length: 0.8, at: 0.05, attack: 0.15, release: 0.2 },
    ],
  },
  烘干机: {
    loop: 2,
    volume: 0.5,
    parts: [
      { noise: 'band', hz: 1000, narrow: 0.6 },
      { noise: 'high', hz: 3500, volume: 0.2 },
      { tone: 'buzz', hz: 240, dull: 900, volume: 0.08 },
      { tone: 'sine', hz: 1260, volume: 0.03, vibrato: [1.5, 0.01] },
    ],
  },
  滚轮打磨机: {
    loop: 1.2,
    volume: 0.5,
    parts: [
      { tone: 'buzz', hz: 120, dull: 900, volume: 0.35, swell: [5, 0.3] },
      { noise: 'band', hz: [900, 1500, 900], grit: 500, swell: [2.5, 0.4] },
    ],
  },
  打磨机: {
    loop: 1.5,
    volume: 0.5,
    parts: [
      { tone: 'buzz', hz: 205, dull: 1900, volume: 0.4, swell: [8, 0.25], vibrato: [2, 0.02] },
      { tone: 'buzz', hz: 411, dull: 1900, volume: 0.2 },
      { noise: 'band', hz: [2000, 2900, 2000], grit: 900, swell: [2, 0.35] },
    ],
  },
  // Steam, and a hot plate that slides over cloth.
  熨斗: {
    loop: 1.8,
    volume: 0.5,
    parts: [
      { noise: 'high', hz: 3600, length: 0.75, attack: 0.06, release: 0.5, volume: 0.7 },
      {
        repeat: 2, every: 0.9,
        parts: [{ noise: 'band', hz: [700, 1100, 750], length: 0.9, attack: 0.3, release: 0.35, stray: 0.1 }],
      },
      scatter(14, 1.8, { tone: 'sine', hz: [600, 1000], ring: 0.05, stray: 0.4 }, 0.15),
    ],
  },
} satisfies Record<string, Recipe>;

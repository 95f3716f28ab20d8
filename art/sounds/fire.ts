import type { Recipe, Repeat } from '../../engine/sound/recipe';
import { scatter, tick } from './gestures';

/** Wood or wax that gives way to the heat. */
const crackle = (count: number, seconds: number, volume = 1): Repeat =>
  scatter(count, seconds, { noise: 'band', hz: 1400, narrow: 2, ring: 0.02, stray: 0.5 }, volume);

export const fire = {
  // Two clicks, and it catches.
  点火: {
    volume: 0.85,
    parts: [
      tick(1300, 0, 0.6),
      tick(1400, 0.16, 0.7),
      { noise: 'band', hz: [500, 1150, 650], narrow: 0.8, at: 0.2, length: 0.55, attack: 0.04, release: 0.35 },
    ],
  },
  火焰: {
    loop: 2.4,
    volume: 0.5,
    parts: [{ noise: 'band', hz: [520, 700, 600, 820, 520], narrow: 0.7, swell: [5, 0.35] }, crackle(16, 2.4, 1.4)],
  },
  // Something small that glows and smokes.
  燃烧: {
    loop: 3,
    volume: 0.6,
    parts: [{ noise: 'band', hz: 900, narrow: 0.6, volume: 0.4, swell: [3, 0.4] }, crackle(34, 3, 2)],
  },
  火柴摩擦: {
    takes: 2,
    volume: 0.8,
    parts: [
      { noise: 'band', hz: [900, 1900], narrow: 1.2, grit: 420, length: 0.24, attack: 0.03, release: 0.04 },
      { noise: 'band', hz: [1300, 2000, 900], narrow: 0.7, at: 0.22, length: 0.6, attack: 0.03, release: 0.45, volume: 0.8 },
    ],
  },
  火柴燃烧: {
    volume: 0.5,
    parts: [
      { noise: 'band', hz: [1200, 800, 700], narrow: 0.7, length: 2.2, attack: 0.1, release: 0.8, swell: [7, 0.4] },
      crackle(14, 2, 1),
    ],
  },
  // A lamp or a plate that hums as it warms up.
  加热器: {
    loop: 2,
    volume: 0.4,
    parts: [
      { tone: 'triangle', hz: 220, volume: 0.15, swell: [2, 0.3] },
      { tone: 'triangle', hz: 441, volume: 0.25, swell: [3, 0.4] },
      { noise: 'band', hz: 900, narrow: 0.6, volume: 0.6 },
    ],
  },
  // Hot metal touches something.
  烫红: {
    volume: 0.7,
    parts: [
      { noise: 'band', hz: [1900, 1300, 800], narrow: 0.7, length: 1.2, attack: 0.02, release: 0.9, volume: [1, 0.6, 0.2] },
      crackle(12, 0.9, 1),
    ],
  },
} satisfies Record<string, Recipe>;

import type { Recipe } from '../../engine/sound/recipe';

export const machines = {
  震动: {
    loop: 1,
    volume: 0.5,
    parts: [
      { tone: 'buzz', hz: 110, dull: 1100, swell: [15, 0.25] },
      { tone: 'triangle', hz: 443, volume: 0.2, swell: [15, 0.3] },
      { noise: 'band', hz: 2400, grit: 110, volume: 0.25 },
    ],
  },
  // The razor bites: its buzz drops and hair crackles.
  剃毛: {
    takes: 2,
    volume: 0.6,
    parts: [
      { tone: 'buzz', hz: [125, 112, 118, 125], dull: 1200, length: 0.9, attack: 0.06, release: 0.12 },
      { noise: 'band', hz: [2200, 3000, 2400], grit: 320, length: 0.8, at: 0.05, attack: 0.15, release: 0.2, volume: 0.7 },
    ],
  },
  烘干机: {
    loop: 2,
    volume: 0.5,
    parts: [
      { noise: 'band', hz: 900, narrow: 0.6, volume: 1 },
      { noise: 'high', hz: 3500, volume: 0.18 },
      { tone: 'buzz', hz: 210, dull: 700, volume: 0.16 },
      { tone: 'sine', hz: 1260, volume: 0.03, vibrato: [1.5, 0.01] },
    ],
  },
  打磨机: {
    loop: 1.5,
    volume: 0.5,
    parts: [
      { tone: 'buzz', hz: 165, dull: 1400, volume: 0.6, swell: [8, 0.25], vibrato: [2, 0.02] },
      { tone: 'buzz', hz: 331, dull: 1600, volume: 0.25 },
      { noise: 'band', hz: [2000, 2900, 2000], grit: 650, volume: 0.9, swell: [2, 0.35] },
    ],
  },
  // Steam, and the soft slide of a hot plate over cloth.
  熨斗: {
    loop: 1.8,
    volume: 0.45,
    parts: [
      { noise: 'high', hz: 3600, length: 0.75, attack: 0.06, release: 0.5, volume: 0.9 },
      { noise: 'band', hz: [700, 1100, 750], length: 0.9, attack: 0.3, release: 0.35, volume: 0.6 },
      { noise: 'band', hz: [750, 1000, 650], at: 0.9, length: 0.9, attack: 0.3, release: 0.35, volume: 0.6 },
      { repeat: 9, every: 0.1, at: 0.7, loose: 1, volume: 0.12, parts: [{ stray: 0.4, tone: 'sine', hz: [600, 1000], length: 0.04, ring: 0.05 }] },
    ],
  },
} satisfies Record<string, Recipe>;

import type { Recipe } from '../../engine/sound/recipe';

export const cat = {
  喵: {
    room: 0.2,
    vary: 0.05,
    parts: [
      {
        voice: 'miaaou', hz: [520, 690, 740, 700, 600, 470], length: 0.55, attack: 0.05, release: 0.12,
        vibrato: [7, 0.012],
      },
    ],
  },
  // A short one, and a long one that ends in a question.
  胜利喵: {
    room: 0.2,
    parts: [
      { voice: 'mia', hz: [620, 800, 860], length: 0.22, attack: 0.03, release: 0.07 },
      {
        voice: 'miaaeu', hz: [640, 880, 900, 860, 930, 1020], at: 0.3, length: 0.5, attack: 0.04, release: 0.14,
        vibrato: [8, 0.015],
      },
    ],
  },
  // Into a fan, which chops it up.
  对着风扇喵: {
    room: 0.2,
    vary: 0,
    parts: [
      {
        voice: 'miaaaaaaou', hz: [520, 640, 660, 650, 700, 690, 640, 480], length: 2.2, attack: 0.08, release: 0.3,
        swell: [15, 0.8], vibrato: [15, 0.03],
      },
    ],
  },
  // Purrs on the breath in and, a little lower, on the breath out.
  呼噜: {
    volume: 0.8,
    parts: [
      {
        repeat: 28, every: 0.04, volume: [0.2, 1, 1, 0.2],
        parts: [{ noise: 'band', hz: 560, narrow: 1.2, attack: 0.006, ring: 0.05, stray: 0.1 }],
      },
      {
        repeat: 25, every: 0.046, at: 1.2, volume: [0.2, 0.8, 0.8, 0.2],
        parts: [{ noise: 'band', hz: 430, narrow: 1.2, attack: 0.007, ring: 0.06, stray: 0.1 }],
      },
    ],
  },
} satisfies Record<string, Recipe>;

import type { Recipe } from '../../engine/sound/recipe';

export const cat = {
  喵: {
    room: 0.2,
    parts: [{ voice: 'miaaou', hz: [520, 690, 740, 700, 600, 470], length: 0.55, attack: 0.05, release: 0.12, vibrato: [7, 0.012] }],
  },
  // Two quick happy ones, the second with a question in it.
  胜利喵: {
    room: 0.2,
    parts: [
      { voice: 'mia', hz: [620, 800, 860], length: 0.22, attack: 0.03, release: 0.07 },
      { voice: 'miaaeu', hz: [640, 880, 900, 860, 930, 1020], at: 0.3, length: 0.5, attack: 0.04, release: 0.14, vibrato: [8, 0.015] },
    ],
  },
  // Purrs in on one breath and out, a little lower, on the next.
  呼噜: {
    loop: 2.4,
    volume: 0.6,
    parts: [
      { repeat: 27, every: 0.04, loose: 0.1, volume: [0.3, 1, 1, 0.3], parts: [{ noise: 'low', hz: 420, length: 0.035, attack: 0.004, ring: 0.04 }] },
      { repeat: 26, every: 0.046, at: 1.2, loose: 0.1, volume: [0.2, 0.75, 0.75, 0.2], parts: [{ noise: 'low', hz: 330, length: 0.04, attack: 0.005, ring: 0.05 }] },
    ],
  },
} satisfies Record<string, Recipe>;

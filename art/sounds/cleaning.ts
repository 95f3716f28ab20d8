import type { Recipe } from '../../engine/sound/recipe';
import { rub } from './instruments';

export const cleaning = {
  // Two strokes of a broom, the second one harder.
  清扫: {
    takes: 2,
    volume: 0.9,
    parts: [
      { noise: 'band', hz: [1100, 2600, 1800], grit: 420, length: 0.26, attack: 0.08, release: 0.14, volume: 0.6 },
      { noise: 'band', hz: [1000, 3200, 1500], grit: 420, at: 0.3, length: 0.4, attack: 0.09, release: 0.24 },
      { noise: 'low', hz: 700, at: 0.32, length: 0.25, attack: 0.06, release: 0.15, volume: 0.4 },
    ],
  },
  毛巾擦: {
    loop: 1.2,
    volume: 0.5,
    parts: [
      { repeat: 2, every: 0.6, parts: rub(0.3, { stray: 0.05, noise: 'band', hz: [700, 1250, 950], narrow: 0.8, grit: 160, length: 0.28, attack: 0.1, release: 0.13 }) },
    ],
  },
  清洁刷: {
    loop: 1.2,
    volume: 0.55,
    parts: [
      { repeat: 4, every: 0.3, parts: rub(0.15, { stray: 0.05, noise: 'band', hz: [1500, 2700, 2200], grit: 700, length: 0.15, attack: 0.035, release: 0.07 }) },
      { repeat: 16, every: 0.075, loose: 1, volume: 0.12, parts: [{ stray: 0.4, tone: 'sine', hz: [800, 1500], length: 0.03, ring: 0.04 }] },
    ],
  },
  小刷子: {
    loop: 1,
    volume: 0.5,
    parts: [
      { repeat: 5, every: 0.2, parts: rub(0.1, { stray: 0.06, noise: 'band', hz: [2600, 4200, 3600], grit: 900, length: 0.1, attack: 0.03, release: 0.05 }) },
    ],
  },
  刮黑头: {
    loop: 1.2,
    volume: 0.45,
    parts: [
      { repeat: 3, every: 0.4, parts: [{ stray: 0.08, noise: 'band', hz: [1700, 2500, 3000], narrow: 2.5, grit: 500, length: 0.24, attack: 0.05, release: 0.09 }] },
      { repeat: 3, every: 0.4, at: 0.2, volume: 0.35, parts: [{ stray: 0.1, bell: 3, hz: 950, length: 0.04, ring: 0.04 }] },
    ],
  },
  铲子: {
    loop: 1.1,
    volume: 0.55,
    parts: [
      {
        repeat: 2,
        every: 0.55,
        stray: 0.08,
        parts: [
          { noise: 'band', hz: [1100, 1900, 1500], narrow: 1.5, grit: 240, length: 0.3, attack: 0.04, release: 0.1 },
          { bell: 1.4, hz: 1350, bright: 0.8, length: 0.16, ring: 0.16, volume: 0.14 },
          { repeat: 5, every: 0.04, at: 0.28, loose: 1, volume: 0.3, parts: [{ stray: 0.4, bell: 3, hz: 800, length: 0.03, ring: 0.03 }] },
        ],
      },
    ],
  },
  // A rubber blade on wet glass.
  刮水器: {
    loop: 1.4,
    volume: 0.45,
    parts: [
      { tone: 'triangle', hz: [620, 780, 900], length: 0.5, attack: 0.08, release: 0.12, vibrato: [31, 0.03], volume: [0.1, 0.4, 0.3] },
      { tone: 'triangle', hz: [850, 720, 580], at: 0.7, length: 0.5, attack: 0.08, release: 0.12, vibrato: [27, 0.03], volume: [0.1, 0.35, 0.25] },
      { repeat: 2, every: 0.7, parts: [{ noise: 'band', hz: [1500, 2600], length: 0.55, attack: 0.1, release: 0.2, volume: 0.7 }] },
    ],
  },
  // Creamy and almost without grain.
  涂抹保湿霜: {
    loop: 1.4,
    volume: 0.4,
    parts: [
      { repeat: 2, every: 0.7, parts: rub(0.35, { stray: 0.05, noise: 'band', hz: [600, 1150, 800], narrow: 1.6, length: 0.36, attack: 0.15, release: 0.18 }) },
      { repeat: 8, every: 0.17, loose: 1, volume: 0.1, parts: [{ stray: 0.3, tone: 'sine', hz: [420, 780], length: 0.04, ring: 0.06 }] },
    ],
  },
  护脚膏: {
    takes: 2,
    volume: 0.55,
    parts: [
      { repeat: 2, every: 0.66, parts: rub(0.33, { stray: 0.06, noise: 'band', hz: [500, 1000, 700], narrow: 1.4, length: 0.36, attack: 0.14, release: 0.18 }) },
      { repeat: 7, every: 0.18, loose: 1, volume: 0.22, parts: [{ stray: 0.3, tone: 'sine', hz: [360, 700], length: 0.05, ring: 0.07 }] },
    ],
  },
} satisfies Record<string, Recipe>;

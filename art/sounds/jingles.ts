import type { Recipe } from '../../engine/sound/recipe';
import { handDrum, marimba, musicBox, shaker, stringBass, ukulele, whistle } from './instruments';

const shimmer = { noise: 'high', hz: 6000, length: 0.9, attack: 0.3, release: 0.5, swell: [13, 0.7] } as const;

/** All in C, like the music they sound over. */
export const jingles = {
  收纳成功: {
    room: 0.5,
    vary: 0,
    parts: [
      { notes: 'G4 C5 E5 G5 . E5 | G5 C6:6', beat: 0.11, on: marimba },
      { notes: 'G5 C6 E6 G6 . E6 | G6 C7+G6+E6:6', beat: 0.11, on: musicBox, volume: 0.35 },
      { notes: 'C3:4 G3:2 | G2 C3:6', beat: 0.11, on: stringBass, volume: 0.8 },
      { notes: 'C4+E4+G4:4 B3+D4+G4:2 | . C4+E4+G4+C5:6', beat: 0.11, on: ukulele, volume: 0.35 },
      { notes: 'x . x x X x | x X', beat: 0.11, on: shaker, volume: 0.25 },
      { ...shimmer, at: 0.75, volume: 0.035 },
    ],
  },
  收纳失败: {
    room: 0.5,
    vary: 0,
    volume: 0.8,
    parts: [
      { notes: 'E5:2 D5:2 C5:2 A4:4', beat: 0.14, on: { ...marimba, length: 0.9, ring: 1 } },
      { notes: '.:6 A4:4', beat: 0.14, on: { ...whistle, hz: [1, 1, 0.94], length: 0.9, release: 0.5 }, volume: 0 },
      { notes: 'A2:2 .:2 F2:2 A2:4', beat: 0.14, on: stringBass, volume: 0.7 },
      { notes: '.:6 A3+C4+E4:4', beat: 0.14, on: ukulele, volume: 0.4 },
    ],
  },
  // A run of tiny bells that rises over a soft shimmer.
  变干净: {
    room: 0.6,
    vary: 0,
    parts: [
      { notes: 'G5 C6 D6 E6 G6 C7 . E7 c7 g7', beat: 0.075, on: musicBox },
      { repeat: 9, every: 0.09, at: 0.45, loose: 0.8, volume: [0.3, 0.05], parts: [{ stray: 0.25, bell: 3.5, hz: 3300, bright: 0.3, length: 0.3, ring: 0.25 }] },
      { ...shimmer, volume: 0.05 },
    ],
  },
  星星: {
    room: 0.5,
    vary: 0,
    parts: [
      { notes: 'C6 E6 G6 C7', beat: 0.055, on: musicBox },
      { tone: 'sine', hz: [500, 1000], length: 0.12, attack: 0.03, ring: 0.2, volume: 0.3 },
      { ...shimmer, length: 0.6, volume: 0.04 },
    ],
  },
  获得弹窗音效: {
    room: 0.5,
    vary: 0,
    parts: [
      { notes: 'C5 E5 G5 B5 C6 E6 G6:4 C6+E6+G6', beat: 0.07, on: musicBox },
      { notes: '.:6 C4+E4+G4:4 F4+A4+C5', beat: 0.07, on: ukulele, volume: 0.5 },
      { ...handDrum, at: 0.42, volume: 0.5 },
      { ...shimmer, at: 0.2, volume: 0.04 },
    ],
  },
} satisfies Record<string, Recipe>;

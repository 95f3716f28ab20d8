import type { Recipe } from '../../engine/sound/recipe';

export const ui = {
  btnClick: {
    volume: 0.8,
    parts: [
      { tone: 'sine', hz: [430, 700, 780], length: 0.07, ring: 0.09 },
      { bell: 3, hz: 390, bright: 0.8, length: 0.05, ring: 0.05, volume: 0.5 },
    ],
  },
  // Picked up.
  拖动音效: {
    volume: 0.6,
    parts: [
      { tone: 'sine', hz: [330, 520, 620], length: 0.09, attack: 0.008, ring: 0.12 },
      { noise: 'band', hz: [900, 2200], length: 0.07, attack: 0.02, ring: 0.08, volume: 0.25 },
    ],
  },
  // Snapped into its place: a wooden "tock" that ends on a small bright note.
  物品吸附音效: {
    room: 0.25,
    parts: [
      { tone: 'sine', hz: [260, 150], length: 0.07, ring: 0.07, volume: 0.9 },
      { bell: 3, hz: 523, bright: 1, length: 0.12, ring: 0.13, volume: 0.7 },
      { bell: 4, hz: 1047, bright: 0.5, at: 0.06, length: 0.3, ring: 0.35, volume: 0.5 },
    ],
  },
  滑动的音效: {
    volume: 0.55,
    parts: [{ bell: 3, hz: 880, bright: 0.9, length: 0.04, ring: 0.04 }],
  },
  钟表: {
    volume: 0.8,
    room: 0.15,
    vary: 0,
    parts: [
      { bell: 1.4, hz: 1900, bright: 0.8, length: 0.05, ring: 0.04, volume: 0.7 },
      { bell: 3, hz: 760, bright: 0.8, length: 0.08, ring: 0.08 },
      { bell: 1.4, hz: 1500, bright: 0.8, at: 0.5, length: 0.05, ring: 0.04, volume: 0.5 },
      { bell: 3, hz: 600, bright: 0.8, at: 0.5, length: 0.08, ring: 0.08, volume: 0.8 },
    ],
  },
} satisfies Record<string, Recipe>;

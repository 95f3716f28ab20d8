import type { Recipe } from '../../engine/sound/recipe';
import { knock, tick } from './gestures';

export const ui = {
  btnClick: {
    volume: 0.8,
    parts: [
      { tone: 'sine', hz: [430, 700, 780], ring: 0.08 },
      { bell: 3, hz: 390, bright: 0.8, ring: 0.05, volume: 0.5 },
    ],
  },
  // Picked up.
  拖动音效: {
    volume: 0.6,
    parts: [
      { tone: 'sine', hz: [330, 520, 620], attack: 0.008, ring: 0.1 },
      { noise: 'band', hz: [900, 2200], attack: 0.02, ring: 0.08, volume: 0.25 },
    ],
  },
  // Snapped into its place: a wooden "tock" that ends on a small bright note.
  物品吸附音效: {
    room: 0.25,
    parts: [
      { tone: 'sine', hz: [260, 150], ring: 0.07, volume: 0.9 },
      { bell: 3, hz: 523, ring: 0.13, volume: 0.7 },
      { bell: 4, hz: 1047, bright: 0.5, at: 0.06, ring: 0.35, volume: 0.55 },
    ],
  },
  弹出: { parts: [{ tone: 'sine', hz: [240, 640], ring: 0.07, volume: 0.8 }, { bell: 3, hz: 988, at: 0.02, ring: 0.08, volume: 0.25 }] },
  滑动的音效: { volume: 0.6, parts: [{ bell: 3, hz: 880, ring: 0.05 }] },
  // A tick and, half a second later, its tock.
  钟表: { volume: 0.8, vary: 0, parts: [tick(1900), ...knock(760), tick(1500, 0.5, 0.7), ...knock(600, 0.5, 0.8)] },
} satisfies Record<string, Recipe>;

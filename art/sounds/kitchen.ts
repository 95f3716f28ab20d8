import type { Recipe } from '../../engine/sound/recipe';
import { bubble, knock, scatter } from './gestures';

/** What is poured, whisked, frozen and stamped. */
export const kitchen = {
  // A thin stream into a bowl that fills up.
  倒茶: {
    volume: 0.75,
    parts: [
      {
        repeat: 6,
        every: 0.11,
        loose: 0.2,
        climb: 1.05,
        volume: [0.7, 1, 0.8],
        parts: [{ tone: 'sine', hz: [400, 540, 660], attack: 0.012, ring: 0.12 }],
      },
      { noise: 'band', hz: [1000, 1600], length: 0.7, attack: 0.08, release: 0.2, volume: 0.14 },
    ],
  },
  挤奶油: {
    volume: 0.7,
    parts: [
      { noise: 'band', hz: [500, 950, 420], length: 0.5, attack: 0.06, release: 0.15 },
      scatter(7, 0.45, { ...bubble, hz: [220, 330, 420] }, 0.5),
    ],
  },
  // A whisk goes round and touches the bowl.
  搅拌: {
    loop: 0.8,
    volume: 0.6,
    parts: [
      { noise: 'band', hz: [700, 1300, 700], length: 0.34, attack: 0.1, release: 0.15 },
      { noise: 'band', hz: [600, 1100, 600], at: 0.4, length: 0.34, attack: 0.1, release: 0.15 },
      { bell: 4, hz: 1750, at: 0.1, ring: 0.12, volume: 0.2 },
      { bell: 4, hz: 1600, at: 0.5, ring: 0.12, volume: 0.2 },
    ],
  },
  关冰箱门: {
    room: 0.3,
    parts: [
      { noise: 'band', hz: [800, 350], length: 0.18, attack: 0.08, release: 0.05, volume: 0.5 },
      { tone: 'sine', hz: [170, 90], at: 0.14, ring: 0.2, volume: 0.9 },
      ...knock(240, 0.14, 0.5),
    ],
  },
  时钟: { loop: 0.5, volume: 0.7, parts: [...knock(900, 0.01, 0.7), ...knock(700, 0.26, 0.7)] },
  叮: { room: 0.4, volume: 0.8, parts: [{ bell: 4, hz: 1568, ring: 0.9 }] },
  喷火枪: {
    loop: 2,
    volume: 0.55,
    parts: [
      { noise: 'band', hz: 650, narrow: 0.5, swell: [9, 0.2] },
      { noise: 'high', hz: 3200, volume: 0.3, swell: [13, 0.3] },
    ],
  },
  盖章: { room: 0.25, parts: [{ tone: 'sine', hz: [210, 80], ring: 0.18 }, ...knock(260, 0, 0.7)] },
} satisfies Record<string, Recipe>;

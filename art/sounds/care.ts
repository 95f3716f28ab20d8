import type { Recipe } from '../../engine/sound/recipe';
import { air, bubble, knock, rubbed, scatter, tick } from './gestures';

/** Small things done to skin, nails and faces. */
export const care = {
  剪猫指甲: {
    takes: 3,
    room: 0.1,
    parts: [
      { noise: 'band', hz: 2600, narrow: 2, ring: 0.03, volume: 0.5 },
      tick(2300, 0.05, 0.6),
      ...knock(1050, 0.05, 0.7),
    ],
  },
  扎针: {
    volume: 0.8,
    vary: 0.06,
    parts: [tick(2500, 0, 0.5), { tone: 'sine', hz: [900, 380], at: 0.03, ring: 0.07 }],
  },
  // Pressed harder and harder, until it gives way.
  挤大黑头: {
    takes: 3,
    parts: [
      { noise: 'band', hz: [600, 1500], narrow: 2.5, grit: 500, length: 0.2, attack: 0.1, volume: [0.2, 0.8] },
      { tone: 'sine', hz: [330, 520], length: 0.2, attack: 0.1, vibrato: [34, 0.1], volume: [0.1, 0.4] },
      { tone: 'sine', hz: [420, 1150], at: 0.2, ring: 0.08 },
      { noise: 'band', hz: 1900, at: 0.2, ring: 0.03, volume: 0.5 },
    ],
  },
  // Steam over a hot, wet cloth.
  毛巾热敷: {
    loop: 2,
    volume: 0.45,
    parts: [
      { noise: 'high', hz: 3200, volume: 0.3, swell: [1, 0.5] },
      { noise: 'band', hz: 900, volume: 0.3, swell: [1.5, 0.4] },
      scatter(26, 2, bubble, 0.3),
    ],
  },
  挤染发膏: {
    volume: 0.6,
    parts: [{ noise: 'band', hz: [500, 1400], length: 0.2, attack: 0.02, release: 0.08 }, { tone: 'sine', hz: [520, 360], length: 0.18, release: 0.06, volume: 0.25 }],
  },
  // Warm hands press into a back, and something in there creaks.
  推拿: rubbed(560, { narrow: 1.1, grit: 60 }, { tone: 'sine', hz: [420, 520, 430], length: 3.4, vibrato: [5, 0.04], volume: 0.12 }),
  刷头发: rubbed(980, { narrow: 1.6 }, air),
  烫头发: {
    volume: 0.5,
    parts: [
      { tone: 'buzz', hz: 150, dull: 700, length: 3, attack: 0.2, release: 0.4, volume: 0.25 },
      { noise: 'band', hz: [1200, 1700, 1200], length: 3, attack: 0.3, release: 0.5 },
    ],
  },
  挤粉底液: {
    takes: 3,
    volume: 0.8,
    parts: [
      { noise: 'band', hz: [700, 1300], narrow: 2, length: 0.1, attack: 0.04, release: 0.04, volume: 0.5 },
      { tone: 'sine', hz: [380, 560, 900], at: 0.08, ring: 0.1, stray: 0.08 },
    ],
  },
  // A wet little lens finds its place.
  戴美瞳: {
    room: 0.3,
    volume: 0.8,
    parts: [
      { tone: 'sine', hz: [520, 780], attack: 0.01, ring: 0.08 },
      { tone: 'sine', hz: [760, 1250], at: 0.08, attack: 0.01, ring: 0.12 },
      { bell: 4, hz: 2093, bright: 0.3, at: 0.14, ring: 0.3, volume: 0.25 },
    ],
  },
  镊子夹: { volume: 0.7, vary: 0.05, parts: [tick(1300, 0, 0.7), tick(1650, 0.06)] },
} satisfies Record<string, Recipe>;

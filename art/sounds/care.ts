import type { Recipe } from '../../engine/sound/recipe';
import { bubble } from './instruments';

/** Small things done to skin, nails and faces. */
export const care = {
  剪猫指甲: {
    takes: 3,
    room: 0.15,
    parts: [
      { noise: 'band', hz: 2600, narrow: 2, length: 0.025, ring: 0.03, volume: 0.5 },
      { bell: 1.4, hz: 2300, bright: 0.8, at: 0.05, length: 0.05, ring: 0.06, volume: 0.6 },
      { noise: 'band', hz: 3300, narrow: 1.5, at: 0.05, length: 0.03, ring: 0.03 },
      { bell: 3, hz: 1050, at: 0.052, length: 0.05, ring: 0.05, volume: 0.6 },
    ],
  },
  扎针: {
    takes: 2,
    volume: 0.8,
    parts: [
      { bell: 3.5, hz: 2500, bright: 0.4, length: 0.08, ring: 0.08, volume: 0.5 },
      { tone: 'sine', hz: [900, 380], at: 0.03, length: 0.06, ring: 0.07 },
    ],
  },
  // Pressed harder and harder, until it gives way.
  挤大黑头: {
    takes: 3,
    room: 0.1,
    parts: [
      { noise: 'band', hz: [600, 1500], narrow: 2.5, grit: 220, length: 0.2, attack: 0.1, release: 0.03, volume: [0.2, 0.8] },
      { tone: 'sine', hz: [330, 520], length: 0.2, attack: 0.1, release: 0.02, vibrato: [34, 0.1], volume: [0.1, 0.4] },
      { tone: 'sine', hz: [420, 1150], at: 0.2, length: 0.07, ring: 0.08 },
      { noise: 'band', hz: 1900, at: 0.2, length: 0.03, ring: 0.03, volume: 0.5 },
    ],
  },
  // Steam over a hot, wet cloth.
  毛巾热敷: {
    loop: 2,
    volume: 0.4,
    parts: [
      { noise: 'high', hz: 3200, volume: 0.4, swell: [1, 0.5] },
      { noise: 'band', hz: 900, volume: 0.3, swell: [1.5, 0.4] },
      { repeat: 26, every: 0.075, loose: 1, volume: 0.25, parts: [{ ...bubble, stray: 0.35 }] },
    ],
  },
  挤粉底液: {
    takes: 3,
    volume: 0.8,
    parts: [
      { noise: 'band', hz: [700, 1300], narrow: 2, length: 0.1, attack: 0.04, release: 0.04, volume: 0.5 },
      { tone: 'sine', hz: [380, 560, 900], at: 0.08, length: 0.09, ring: 0.1 },
    ],
  },
  戴美瞳: {
    room: 0.3,
    volume: 0.8,
    parts: [
      { tone: 'sine', hz: [520, 780], length: 0.07, attack: 0.01, ring: 0.1 },
      { tone: 'sine', hz: [760, 1250], at: 0.08, length: 0.1, attack: 0.01, ring: 0.13 },
      { bell: 4, hz: 2093, bright: 0.3, at: 0.14, length: 0.3, ring: 0.3, volume: 0.2 },
    ],
  },
  镊子夹: {
    takes: 2,
    volume: 0.8,
    parts: [
      { bell: 1.4, hz: 1900, bright: 0.7, length: 0.05, ring: 0.06, volume: 0.7 },
      { bell: 1.4, hz: 2350, bright: 0.7, at: 0.06, length: 0.07, ring: 0.08 },
    ],
  },
} satisfies Record<string, Recipe>;

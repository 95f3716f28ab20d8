import type { Part, Recipe } from '../../engine/sound/recipe';
import { bubble, knock, scatter } from './gestures';

/** Gulps that rise as what they fill gets full. */
const gulps = (count: number, every: number, hz: readonly number[], at = 0): Part => ({
  repeat: count,
  every,
  at,
  loose: 0.2,
  climb: 1.035,
  volume: [0.7, 1, 0.8],
  parts: [{ tone: 'sine', hz, attack: 0.014, ring: 0.12 }],
});

/** What flows, thin or thick, and what is tipped out. */
export const pouring = {
  倒水: {
    volume: 0.7,
    parts: [
      gulps(16, 0.1, [420, 600, 760]),
      scatter(30, 1.6, bubble, 0.3),
      { noise: 'band', hz: [1000, 1700], narrow: 0.7, length: 1.75, attack: 0.1, release: 0.3, volume: 0.18 },
    ],
  },
  // Oil, egg, milk: a smooth thread that folds.
  倒入: {
    volume: 0.7,
    parts: [
      gulps(9, 0.15, [320, 430, 520]),
      { noise: 'band', hz: [600, 950], narrow: 0.8, length: 1.4, attack: 0.15, release: 0.35, volume: 0.2 },
    ],
  },
  // A tap that runs into a full sink.
  水: {
    loop: 3,
    volume: 0.5,
    parts: [
      { noise: 'band', hz: [1100, 1350, 1150, 1400, 1100], narrow: 0.6, volume: 0.5 },
      scatter(80, 3, { ...bubble, hz: [380, 580, 820] }, 0.7),
    ],
  },
  // Solid pieces slide out of a bowl.
  倒物品: {
    takes: 2,
    volume: 0.85,
    parts: [
      { noise: 'band', hz: [700, 1300], grit: 160, length: 0.55, attack: 0.1, release: 0.2, volume: 0.5 },
      {
        repeat: 9,
        every: 0.06,
        at: 0.12,
        loose: 0.8,
        volume: [1, 0.8, 0.4],
        parts: [{ bell: 3, hz: 620, bright: 0.9, ring: 0.08, stray: 0.35 }],
      },
    ],
  },
  倒瓜子: {
    volume: 0.75,
    parts: [
      { noise: 'band', hz: 1300, narrow: 0.7, grit: 150, length: 1.1, attack: 0.1, release: 0.4 },
      scatter(46, 1, { bell: 3, hz: 1050, ring: 0.03, stray: 0.4 }, [1, 1, 0.3]),
    ],
  },
  倒灰: {
    volume: 0.6,
    parts: [
      { noise: 'band', hz: [1400, 900], narrow: 0.6, grit: 2600, length: 1, attack: 0.12, release: 0.5 },
      { noise: 'band', hz: 600, at: 0.1, length: 0.7, attack: 0.2, release: 0.4, volume: 0.4 },
    ],
  },
  // A sponge or a cloth gives up its water.
  挤水: {
    takes: 2,
    volume: 0.75,
    parts: [
      { noise: 'band', hz: [600, 1300, 800], narrow: 1.2, grit: 240, length: 0.4, attack: 0.12, release: 0.16, volume: 0.7 },
      scatter(20, 0.75, bubble, [1, 0.9, 0.3]),
    ],
  },
  挤沐浴露: {
    takes: 2,
    volume: 0.8,
    parts: [
      { noise: 'band', hz: [420, 1000], narrow: 2, grit: 240, length: 0.28, attack: 0.07, release: 0.08, volume: 0.7 },
      { tone: 'sine', hz: [300, 430, 700], at: 0.26, ring: 0.13 },
      { tone: 'sine', hz: [620, 380], at: 0.48, ring: 0.1, volume: 0.6 },
    ],
  },
  // A drain swallows the last of it.
  抽水: {
    loop: 2.4,
    volume: 0.55,
    parts: [
      { noise: 'band', hz: [700, 1100, 800, 1200, 700], narrow: 1.3, grit: 70, swell: [6, 0.5] },
      scatter(26, 2.4, { tone: 'sine', hz: [560, 380, 620], ring: 0.12, stray: 0.3 }, 0.9),
    ],
  },
  // A cistern empties itself.
  冲水: {
    room: 0.3,
    volume: 0.75,
    parts: [
      ...knock(620, 0, 0.7),
      { noise: 'band', hz: [600, 1500, 1300, 900, 600], narrow: 0.5, at: 0.08, length: 2.6, attack: 0.25, release: 1.1, swell: [5, 0.25] },
      scatter(40, 2.2, { ...bubble, hz: [320, 520, 760], ring: 0.1 }, [0.5, 0.9, 0.6]),
      { tone: 'sine', hz: [420, 300, 520], at: 2.5, ring: 0.2, volume: 0.5 },
    ],
  },
  // A fine pulsing jet.
  冲牙: {
    loop: 2,
    volume: 0.4,
    parts: [
      { noise: 'band', hz: 1600, narrow: 0.8, swell: [14, 0.7] },
      { tone: 'triangle', hz: 280, volume: 0.16, swell: [14, 0.5] },
      scatter(24, 2, bubble, 0.3),
    ],
  },
  // A tube that sips and sips.
  吸管: {
    loop: 2,
    volume: 0.5,
    parts: [
      { noise: 'band', hz: [900, 1500, 1100, 1600, 900], narrow: 1.6, grit: 90 },
      scatter(22, 2, { tone: 'sine', hz: [700, 460], ring: 0.05, stray: 0.35 }, 0.7),
    ],
  },
  滴出精油: {
    room: 0.3,
    volume: 0.75,
    vary: 0.06,
    parts: [
      { tone: 'sine', hz: [520, 480, 900], ring: 0.14 },
      { bell: 4, hz: 1319, bright: 0.3, at: 0.09, ring: 0.35, volume: 0.25 },
    ],
  },
  // A net is pulled out of the water.
  捕鱼: {
    room: 0.2,
    volume: 0.8,
    parts: [
      { noise: 'band', hz: [500, 1500, 900], narrow: 0.7, length: 0.55, attack: 0.05, release: 0.35 },
      scatter(26, 1.1, bubble, [0.8, 0.8, 0.2]),
      {
        repeat: 5,
        every: 0.09,
        at: 0.5,
        loose: 0.3,
        volume: [0.9, 0.4],
        parts: [{ noise: 'band', hz: 900, narrow: 1.4, ring: 0.05, stray: 0.2 }],
      },
    ],
  },
} satisfies Record<string, Recipe>;

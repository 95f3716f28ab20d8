import type { Recipe } from '../../engine/sound/recipe';
import { bubble, knock, rubbed, scatter } from './gestures';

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
  搅拌: rubbed(
    760,
    { narrow: 1 },
    scatter(8, 3.4, { bell: 4, hz: 1600, ring: 0.12, stray: 0.08 }, 0.18),
  ),
  关冰箱门: {
    room: 0.25,
    parts: [
      { noise: 'band', hz: [900, 450], length: 0.18, attack: 0.08, release: 0.05, volume: 0.6 },
      { tone: 'sine', hz: [190, 100], at: 0.14, ring: 0.16, volume: 0.5 },
      ...knock(620, 0.14, 0.8),
      ...knock(430, 0.15, 0.6),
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
  // Two scrapes to and fro over cold steel, through something thick.
  炒: rubbed(1050, { narrow: 1.1, grit: 240 }, scatter(28, 3.4, { ...bubble, hz: [360, 520, 420] }, 0.35)),
  盖章: {
    room: 0.2,
    parts: [{ tone: 'sine', hz: [230, 100], ring: 0.14, volume: 0.6 }, ...knock(700), ...knock(410, 0.012, 0.6)],
  },
  // Slower than tea, and rounder.
  倒奶: {
    volume: 0.75,
    parts: [
      {
        repeat: 5,
        every: 0.11,
        loose: 0.2,
        climb: 1.07,
        volume: [0.7, 1, 0.8],
        parts: [{ tone: 'sine', hz: [400, 500, 600], attack: 0.015, ring: 0.16 }],
      },
      { noise: 'band', hz: [600, 1000], length: 0.6, attack: 0.08, release: 0.2, volume: 0.14 },
    ],
  },
  // From a tap into a shaker that fills up.
  茶水: {
    volume: 0.7,
    parts: [
      { noise: 'band', hz: [900, 1500, 2100], narrow: 0.8, length: 1, attack: 0.06, release: 0.15, volume: 0.3 },
      scatter(13, 0.95, { ...bubble, hz: [380, 560, 760], stray: 0.3 }, [0.7, 1, 0.8]),
    ],
  },
  // Its head goes down, and a little syrup comes.
  泵: {
    volume: 0.8,
    parts: [
      { noise: 'band', hz: [500, 900], narrow: 1.5, length: 0.18, attack: 0.03, release: 0.05, volume: 0.6 },
      { tone: 'sine', hz: [520, 250], at: 0.16, length: 0.26, attack: 0.03, release: 0.1, vibrato: [26, 0.12], volume: 0.7 },
      { tone: 'sine', hz: [240, 420], at: 0.46, ring: 0.09, volume: 0.6 },
    ],
  },
  冰块: {
    takes: 3,
    room: 0.2,
    volume: 0.7,
    parts: [
      {
        repeat: 4, every: 0.07, loose: 0.8, volume: [1, 0.4],
        parts: [
          { bell: 2.7, hz: 1350, bright: 0.7, attack: 0.004, ring: 0.1, stray: 0.25 },
          { bell: 2.7, hz: 2150, bright: 0.4, attack: 0.004, ring: 0.1, stray: 0.25, volume: 0.6 },
          ...knock(760, 0, 0.25),
        ],
      },
    ],
  },
  // Ice goes to and fro between lid and bottom.
  摇晃雪克杯: {
    room: 0.15,
    parts: [
      {
        repeat: 7,
        every: 0.2,
        loose: 0.15,
        parts: [
          { noise: 'band', hz: [1500, 3000, 1600], grit: 700, length: 0.14, attack: 0.04, release: 0.06, volume: 0.6 },
          { bell: 2.7, hz: 1700, at: 0.11, ring: 0.07, stray: 0.3, volume: 0.5 },
          ...knock(310, 0.12, 0.4),
        ],
      },
    ],
  },
  // Somebody wants something: a chime, and then the printer.
  外卖订单: {
    room: 0.3,
    parts: [
      { bell: 3, hz: 1047, ring: 0.5 },
      { bell: 3, hz: 1319, at: 0.16, ring: 0.5 },
      { bell: 3, hz: 1568, at: 0.32, ring: 0.8 },
      { repeat: 11, every: 0.07, at: 0.1, volume: 0.25, parts: [{ noise: 'band', hz: 2400, narrow: 2, grit: 500, length: 0.045, attack: 0.005, release: 0.01 }] },
    ],
  },
} satisfies Record<string, Recipe>;

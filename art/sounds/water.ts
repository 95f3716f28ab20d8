import type { Noise, Part, Recipe } from '../../engine/sound/recipe';
import { bubble, scatter } from './gestures';

/** One squeeze of a spray bottle: the trigger clicks, then mist hangs in the air. */
const puff = (at: number, hz: number): Part[] => [
  { bell: 3, hz: 1300, at, ring: 0.03, volume: 0.4 },
  { noise: 'high', hz, at: at + 0.02, attack: 0.015, ring: 0.45 },
  { noise: 'band', hz: [hz * 0.9, hz * 0.6], at: at + 0.02, attack: 0.01, ring: 0.2, volume: 0.8 },
];

const stream = (hz: number, volume: number): Noise => ({ noise: 'band', hz, narrow: 0.5, volume, swell: [3, 0.2] });

export const water = {
  喷雾: { loop: 1.1, volume: 0.55, parts: [...puff(0, 3600), ...puff(0.55, 3300)] },
  // Wetter than mist: drops land after each squeeze.
  清洁剂: { loop: 1.2, volume: 0.6, parts: [...puff(0, 2300), ...puff(0.6, 2100), scatter(14, 1.2, bubble, 0.25)] },
  水枪冲洗: {
    loop: 2,
    volume: 0.55,
    parts: [stream(2200, 1), { noise: 'high', hz: 5000, volume: 0.35 }, scatter(50, 2, bubble, 0.4)],
  },
  // Soft rain full of foam.
  泡沫花洒: {
    loop: 2,
    volume: 0.55,
    parts: [{ noise: 'high', hz: 3800, volume: 0.4, grit: 2500 }, stream(1500, 0.35), scatter(70, 2, bubble, 0.4)],
  },
  高压水枪: {
    loop: 2,
    volume: 0.65,
    parts: [
      { noise: 'band', hz: 2600, narrow: 0.6, swell: [17, 0.3] },
      { noise: 'high', hz: 5500, volume: 0.5 },
      { tone: 'buzz', hz: 170, dull: 1500, volume: 0.12, swell: [17, 0.3] },
    ],
  },
  放水: {
    loop: 2,
    volume: 0.6,
    parts: [stream(900, 0.5), scatter(44, 2, { ...bubble, hz: [400, 600, 820], ring: 0.1 })],
  },
  // A pump that sucks a pool dry: its motor chugs, and air comes along.
  抽水泵: {
    loop: 1.5,
    volume: 0.6,
    parts: [
      { tone: 'buzz', hz: 92, dull: 700, volume: 0.14, swell: [8, 0.5] },
      { ...stream(850, 0.7), swell: [8, 0.45] },
      { noise: 'band', hz: 1050, narrow: 1.6, grit: 92, volume: 0.5, swell: [8, 0.7] },
      scatter(26, 1.5, { ...bubble, hz: [360, 520, 760], ring: 0.1 }, 0.6),
    ],
  },
  // A pool fills up: the deeper the water, the softer and higher it sounds.
  注水: {
    volume: 0.65,
    vary: 0,
    parts: [
      { noise: 'band', hz: [600, 900, 1300, 1700], narrow: 0.6, length: 3.6, attack: 0.2, release: 0.7, volume: [0.6, 0.5, 0.3] },
      scatter(90, 3.4, { ...bubble, hz: [400, 620, 840], ring: 0.09 }, [0.7, 0.6, 0.3]),
    ],
  },
  // Each gulp of air sounds a little higher than the last, as what it pours into fills up.
  倒溶液: {
    volume: 0.75,
    parts: [
      {
        repeat: 10,
        every: 0.13,
        loose: 0.2,
        climb: 1.045,
        volume: [0.7, 1, 0.8],
        parts: [{ tone: 'sine', hz: [340, 460, 560], attack: 0.015, ring: 0.13 }],
      },
      scatter(26, 1.3, bubble, 0.3),
      { noise: 'band', hz: [900, 1500], length: 1.4, attack: 0.1, release: 0.2, volume: 0.12 },
    ],
  },
  // A small cup: quick, bright and soon full.
  倒茶入杯: {
    room: 0.15,
    volume: 0.75,
    parts: [
      {
        repeat: 11, every: 0.065, loose: 0.25, climb: 1.05, volume: [0.6, 1, 0.7],
        parts: [{ tone: 'sine', hz: [560, 760, 900], attack: 0.01, ring: 0.08 }],
      },
      scatter(16, 0.7, bubble, 0.3),
      { noise: 'band', hz: [1500, 2300], length: 0.72, attack: 0.05, release: 0.12, volume: 0.14 },
    ],
  },
  // Deep gulps, as out of a can.
  加油: {
    volume: 0.8,
    parts: [
      {
        repeat: 6, every: 0.13, loose: 0.15, climb: 1.06, volume: [0.8, 1, 0.8],
        parts: [{ tone: 'sine', hz: [390, 470, 560], attack: 0.02, ring: 0.16 }],
      },
      { noise: 'band', hz: [700, 1300], length: 0.8, attack: 0.08, release: 0.15, volume: 0.22 },
    ],
  },
  滴: { room: 0.4, volume: 0.8, vary: 0.08, parts: [{ tone: 'sine', hz: [900, 820, 1500], ring: 0.11 }] },
  泡沫清洁: {
    takes: 2,
    volume: 0.7,
    parts: [
      scatter(34, 1.5, { ...bubble, hz: [700, 1100, 1600], ring: 0.04 }, [0.4, 1, 1, 0.3]),
      {
        repeat: 4, every: 0.4, volume: 0.7,
        parts: [{ noise: 'band', hz: [800, 1700, 900], grit: 900, length: 0.34, attack: 0.12, release: 0.14 }],
      },
    ],
  },
} satisfies Record<string, Recipe>;

import type { Noise, Part, Recipe } from '../../engine/sound/recipe';
import { bubble } from './instruments';

/** One squeeze of a spray bottle: the trigger clicks, then mist hangs in the air. */
const puff = (at: number, hz: number): Part[] => [
  { bell: 3, hz: 1300, at, length: 0.03, ring: 0.03, volume: 0.4 },
  { noise: 'high', hz, at: at + 0.02, length: 0.4, attack: 0.015, ring: 0.45 },
  { noise: 'band', hz: [hz * 0.9, hz * 0.6], at: at + 0.02, length: 0.16, attack: 0.01, ring: 0.2, volume: 0.8 },
];

const stream = (hz: number, volume: number): Noise => ({ noise: 'band', hz, narrow: 0.5, volume, swell: [3, 0.2] });

const bubbles = (repeat: number, every: number, volume: number): Part => ({
  repeat,
  every,
  loose: 1,
  stray: 0.45,
  volume,
  parts: [bubble],
});

export const water = {
  喷雾: { loop: 1.1, volume: 0.55, parts: [...puff(0, 3600), ...puff(0.55, 3300)] },
  // Wetter than plain mist: drops land after each squeeze.
  清洁剂: {
    loop: 1.2,
    volume: 0.6,
    parts: [...puff(0, 2300), ...puff(0.6, 2100), bubbles(14, 0.08, 0.25)],
  },
  水枪冲洗: {
    loop: 2,
    volume: 0.55,
    parts: [stream(2200, 1), { noise: 'high', hz: 5000, volume: 0.35 }, bubbles(50, 0.04, 0.3)],
  },
  泡沫花洒: {
    loop: 2,
    volume: 0.5,
    parts: [{ noise: 'high', hz: 3800, volume: 0.5, grit: 900 }, stream(1500, 0.35), bubbles(65, 0.03, 0.4)],
  },
  高压水枪: {
    loop: 2,
    volume: 0.65,
    parts: [
      { noise: 'band', hz: 2800, narrow: 0.6, volume: 1, swell: [17, 0.25] },
      { noise: 'high', hz: 5500, volume: 0.5 },
      { tone: 'buzz', hz: 96, dull: 900, volume: 0.3, swell: [17, 0.3] },
    ],
  },
  放水: {
    loop: 2,
    volume: 0.6,
    parts: [stream(900, 0.5), { repeat: 44, every: 0.045, loose: 1, parts: [{ stray: 0.4, ...bubble, hz: [300, 480, 700], length: 0.08, ring: 0.1 }] }],
  },
  // Poured from a bottle: each gulp of air makes the next a little higher as the glass fills.
  倒溶液: {
    volume: 0.75,
    parts: [
      { repeat: 10, every: 0.13, loose: 0.2, climb: 1.045, volume: [0.7, 1, 0.8], parts: [{ tone: 'sine', hz: [340, 460, 560], length: 0.11, attack: 0.015, ring: 0.16 }] },
      { repeat: 26, every: 0.05, loose: 1, climb: 1.01, volume: 0.3, parts: [{ ...bubble, stray: 0.3 }] },
      { noise: 'band', hz: [900, 1500], length: 1.4, attack: 0.1, release: 0.2, volume: 0.12 },
    ],
  },
  滴: {
    takes: 3,
    room: 0.4,
    volume: 0.8,
    parts: [{ tone: 'sine', hz: [900, 820, 1500], length: 0.09, ring: 0.11 }, { ...bubble, at: 0.07, volume: 0.3 }],
  },
  泡沫清洁: {
    takes: 2,
    volume: 0.7,
    parts: [
      { repeat: 34, every: 0.045, loose: 1, volume: [0.4, 1, 1, 0.3], parts: [{ stray: 0.4, ...bubble, hz: [700, 1100, 1600], length: 0.03, ring: 0.04 }] },
      { repeat: 4, every: 0.4, volume: 0.7, parts: [{ noise: 'band', hz: [800, 1700, 900], grit: 260, length: 0.34, attack: 0.12, release: 0.14 }] },
    ],
  },
} satisfies Record<string, Recipe>;

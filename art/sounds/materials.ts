import type { Part, Recipe } from '../../engine/sound/recipe';
import { knock, rubbed, scatter, tick } from './gestures';

const stone = (hz: number, at = 0, volume = 1): Part[] => [
  { bell: 2.3, hz, bright: 1, at, ring: 0.07, volume },
  { noise: 'band', hz: hz * 1.9, at, ring: 0.03, volume: volume * 0.6 },
];
/** An anvil, a pan, a large sheet: it rings for a while, without a needle in it. */
const metal = (hz: number, at = 0, volume = 1): Part[] => [
  { bell: 1.51, hz, bright: 1, attack: 0.003, at, ring: 0.7, volume },
  { bell: 2.76, hz: hz * 1.5, bright: 0.6, attack: 0.003, at, ring: 0.25, volume: volume * 0.4 },
];
const shards = (count: number, seconds: number, at: number): Part => ({
  repeat: count,
  every: seconds / count,
  at,
  loose: 1,
  volume: [1, 0.5, 0.15],
  parts: [{ bell: 2.7, hz: 1500, bright: 0.5, attack: 0.003, ring: 0.14, stray: 0.35 }],
});

/** Earth, stone, metal, glass and wood, and what is done to them. */
export const materials = {
  // A small shovel goes in, and lifts something.
  铲: {
    takes: 2,
    volume: 0.8,
    parts: [
      { noise: 'band', hz: [800, 1600, 1100], narrow: 1, grit: 240, length: 0.32, attack: 0.05, release: 0.12 },
      tick(1050, 0.02, 0.25),
      scatter(7, 0.3, { noise: 'band', hz: 1000, ring: 0.03, stray: 0.4 }, [0.2, 1]),
    ],
  },
  挖: {
    takes: 2,
    volume: 0.85,
    parts: [
      { noise: 'band', hz: [500, 950, 700], narrow: 0.9, grit: 160, length: 0.36, attack: 0.06, release: 0.14 },
      ...knock(420, 0.02, 0.4),
      { tone: 'sine', hz: [360, 620], at: 0.32, ring: 0.08, volume: 0.5 },
    ],
  },
  铲石头: {
    loop: 2.4,
    volume: 0.55,
    parts: [
      ...[0, 1.15].map((at): Part => ({
        noise: 'band',
        hz: [700, 1300, 900],
        narrow: 0.9,
        grit: 130,
        at,
        length: 0.6,
        attack: 0.08,
        release: 0.25,
      })),
      ...[0.42, 0.55, 0.7, 1.6, 1.75, 1.95].flatMap((at, i) => stone(620 + 90 * (i % 3), at, 0.7)),
    ],
  },
  刮灰: rubbed(880, { narrow: 1.3, grit: 1500 }, scatter(10, 3.4, { bell: 1.4, hz: 1100, ring: 0.05, stray: 0.15 }, 0.15)),
  刷灰: rubbed(1000, { narrow: 1, grit: 1100 }),
  压灰: rubbed(560, { narrow: 1.2, grit: 900 }, scatter(6, 3.4, { bell: 3, hz: 380, ring: 0.07, stray: 0.1 }, 0.5)),
  刮瓜子: rubbed(980, { narrow: 1.7, grit: 320 }, scatter(40, 3.4, { bell: 3, hz: 900, ring: 0.02, stray: 0.4 }, 0.3)),
  // Dead skin comes off in rolls.
  搓泥: rubbed(640, { narrow: 1.2, grit: 300 }, scatter(22, 3.4, { noise: 'band', hz: 1000, narrow: 2, ring: 0.03, stray: 0.4 }, 0.6)),
  // Wet glass squeaks.
  擦玻璃: rubbed(
    900,
    { narrow: 1.4, grit: 220 },
    {
      tone: 'triangle',
      hz: [620, 760, 700, 580, 820, 660, 620],
      vibrato: [26, 0.03],
      volume: [0, 0.12, 0.02, 0, 0.14, 0.03, 0],
    },
  ),
  打铁: { takes: 2, room: 0.35, vary: 0.03, parts: [...metal(740), ...knock(520, 0, 0.6)] },
  捶打: { takes: 3, parts: [...knock(480), { noise: 'band', hz: [900, 500], narrow: 0.8, attack: 0.003, ring: 0.09, volume: 0.8 }] },
  碰撞: { room: 0.2, parts: [...knock(560), ...stone(760, 0.02, 0.6), ...knock(390, 0.09, 0.4)] },
  掉落: { room: 0.3, parts: [...knock(430), ...knock(610, 0.16, 0.6), ...knock(660, 0.27, 0.35), ...knock(700, 0.34, 0.2)] },
  // A phone under a hammer.
  砸手机: {
    takes: 2,
    room: 0.2,
    volume: 0.9,
    parts: [...knock(520), { noise: 'band', hz: [1800, 900], narrow: 0.7, attack: 0.003, ring: 0.12 }, shards(12, 0.45, 0.03)],
  },
  玻璃碎: {
    takes: 2,
    room: 0.3,
    volume: 0.75,
    parts: [{ noise: 'band', hz: [2000, 1100], narrow: 0.7, attack: 0.003, ring: 0.14 }, shards(26, 0.9, 0.02)],
  },
  // A bamboo stem is cut through.
  砍竹子: {
    takes: 2,
    room: 0.2,
    parts: [
      { noise: 'band', hz: [1600, 900], grit: 300, length: 0.06, attack: 0.005, volume: 0.7 },
      ...knock(680, 0.03),
      ...knock(1020, 0.05, 0.5),
      ...knock(540, 0.22, 0.5),
    ],
  },
  // It rolls over, and over again.
  翻滚: {
    volume: 0.8,
    parts: [
      {
        repeat: 6,
        every: 0.16,
        loose: 0.2,
        climb: 0.96,
        volume: [1, 0.5],
        parts: [...knock(460), { noise: 'band', hz: 700, grit: 120, length: 0.13, attack: 0.05, release: 0.05, volume: 0.5 }],
      },
    ],
  },
  咚咚咚: { room: 0.3, parts: [0, 0.2, 0.4].flatMap((at) => [...knock(520, at), ...knock(370, at, 0.5)]) },
  // Beads on a string.
  串珠: {
    takes: 4,
    volume: 0.75,
    parts: [{ bell: 2.7, hz: 1180, bright: 0.5, attack: 0.002, ring: 0.12, stray: 0.06 }, ...knock(880, 0.045, 0.4)],
  },
  拍球: {
    takes: 2,
    room: 0.15,
    parts: [
      { tone: 'sine', hz: [480, 300, 330], ring: 0.14, volume: 0.6 },
      { noise: 'band', hz: 900, ring: 0.04, volume: 0.7 },
      ...knock(620, 0, 0.7),
    ],
  },
  // Through the net, hardly touching it.
  投篮: {
    room: 0.3,
    volume: 0.8,
    parts: [
      { noise: 'band', hz: [700, 1700, 1100], narrow: 0.9, length: 0.42, attack: 0.12, release: 0.2 },
      {
        repeat: 4,
        every: 0.05,
        at: 0.16,
        loose: 0.4,
        volume: [0.8, 0.3],
        parts: [{ noise: 'band', hz: 1300, narrow: 2, ring: 0.04, stray: 0.2 }],
      },
    ],
  },
} satisfies Record<string, Recipe>;

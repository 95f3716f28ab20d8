import type { Part, Recipe } from '../../engine/sound/recipe';
import { bubble, knock, rubbed, scatter, tick } from './gestures';

/** Fat that spits. */
const spits = (count: number, seconds: number): Part =>
  scatter(count, seconds, { noise: 'band', hz: 1700, narrow: 2, ring: 0.025, stray: 0.5 }, 2);

/** An egg on an edge, and what comes out of it. */
const egg: readonly Part[] = [
  { noise: 'band', hz: 1500, narrow: 1.2, ring: 0.03 },
  ...knock(900, 0, 0.6),
  { noise: 'band', hz: [1100, 1900], grit: 260, at: 0.16, length: 0.14, attack: 0.02, release: 0.04, volume: 0.6 },
  { tone: 'sine', hz: [520, 300, 420], at: 0.36, ring: 0.14, volume: 0.9 },
];

/** What happens in pots and pans, and on the board beside them. */
export const cooking = {
  // A pot that rolls, and its lid.
  沸腾: {
    loop: 3,
    volume: 0.5,
    parts: [
      scatter(90, 3, { ...bubble, hz: [430, 640, 900], ring: 0.08 }),
      { noise: 'band', hz: 700, narrow: 0.6, volume: 0.2, swell: [4, 0.5] },
      scatter(7, 3, { bell: 1.4, hz: 900, bright: 0.5, ring: 0.07, stray: 0.15 }, 0.25),
    ],
  },
  // It only simmers.
  水煮: { loop: 3, volume: 0.45, parts: [scatter(46, 3, { ...bubble, hz: [420, 640, 900] }), { noise: 'band', hz: 900, volume: 0.08 }] },
  // Large, slow bubbles of something thick.
  咕咚咕咚: { loop: 3, volume: 0.6, parts: [scatter(15, 3, { tone: 'sine', hz: [430, 560, 820], attack: 0.02, ring: 0.16, stray: 0.2 })] },
  油炸食物: {
    loop: 2.6,
    volume: 0.55,
    parts: [
      { noise: 'band', hz: 1900, narrow: 0.7, grit: 2200, volume: 0.4 },
      { noise: 'band', hz: 1000, narrow: 0.7, volume: 0.5 },
      spits(40, 2.6),
    ],
  },
  // Over the sizzle a turner scrapes now and then.
  炒菜: {
    loop: 3,
    volume: 0.45,
    parts: [
      { noise: 'band', hz: 1150, narrow: 0.6, grit: 2200, volume: 0.7 },
      spits(34, 3),
      ...[0.3, 0.7, 1.7, 2.2].flatMap((at): Part[] => [
        { noise: 'band', hz: [900, 1500], narrow: 1.6, grit: 240, at, length: 0.26, attack: 0.06, release: 0.08 },
        tick(1150, at + 0.24, 0.25),
      ]),
    ],
  },
  // Fat drips into the embers.
  烤肉: {
    loop: 3,
    volume: 0.45,
    parts: [
      { noise: 'band', hz: 950, narrow: 0.6, grit: 1800, volume: 0.6, swell: [1, 0.4] },
      spits(26, 3),
      ...[0.5, 1.9].map((at): Part => ({
        noise: 'band',
        hz: [1900, 1100],
        narrow: 0.8,
        at,
        length: 0.5,
        attack: 0.02,
        release: 0.4,
        volume: 0.7,
      })),
    ],
  },
  蒸汽: {
    loop: 2.6,
    volume: 0.4,
    parts: [
      { noise: 'band', hz: [1300, 1700, 1450, 1800, 1300], narrow: 0.6, swell: [2, 0.3] },
      { noise: 'band', hz: 700, volume: 0.3 },
    ],
  },
  // A lid is lifted.
  热气: {
    volume: 0.6,
    parts: [
      { noise: 'band', hz: [600, 1500, 1100, 700], narrow: 0.7, length: 1.4, attack: 0.15, release: 0.9 },
      scatter(10, 0.8, bubble, [0.4, 0]),
    ],
  },
  // The edge of a turner over iron.
  锅铲单节: rubbed(950, { narrow: 1.8, grit: 260 }, scatter(8, 3.4, { bell: 1.4, hz: 1050, bright: 0.6, ring: 0.08, stray: 0.1 }, 0.3)),
  // Dough under wood.
  擀面杖: rubbed(520, { narrow: 1.4, grit: 90 }, scatter(9, 3.4, { bell: 3, hz: 420, ring: 0.09, stray: 0.15 }, 0.5)),
  切菜: {
    takes: 2,
    volume: 0.9,
    parts: [
      {
        repeat: 4,
        every: 0.15,
        loose: 0.12,
        volume: [0.9, 1, 0.8],
        parts: [{ noise: 'band', hz: [1900, 1100], grit: 500, length: 0.05, attack: 0.01, volume: 0.5 }, ...knock(460, 0.04)],
      },
    ],
  },
  // Chopsticks beat an egg in its bowl.
  打蛋: {
    loop: 1.2,
    volume: 0.55,
    parts: [
      {
        repeat: 4,
        every: 0.3,
        loose: 0.06,
        parts: [
          { noise: 'band', hz: [600, 1050, 600], length: 0.26, attack: 0.06, release: 0.12, stray: 0.1 },
          { bell: 4, hz: 1350, at: 0.08, ring: 0.07, volume: 0.16, stray: 0.06 },
        ],
      },
    ],
  },
  // Onto a hot plate.
  打鸡蛋: {
    volume: 0.85,
    parts: [
      ...egg,
      { noise: 'band', hz: [1700, 1200], narrow: 0.6, grit: 2200, at: 0.45, length: 1.1, attack: 0.08, release: 0.8, volume: 0.5 },
    ],
  },
  // The ring of a kitchen timer.
  滴滴: {
    volume: 0.7,
    parts: [
      { tone: 'sine', hz: 1320, length: 0.09, attack: 0.005, release: 0.04 },
      { tone: 'sine', hz: 1760, at: 0.1, length: 0.1, attack: 0.005, release: 0.06 },
    ],
  },
  嗦粉: {
    volume: 0.75,
    parts: [
      { noise: 'band', hz: [700, 1500, 2300], length: 0.75, attack: 0.1, release: 0.06, volume: 0.7 },
      { tone: 'sine', hz: [320, 700, 1100], length: 0.75, attack: 0.12, release: 0.05, vibrato: [24, 0.05], volume: 0.25 },
      { tone: 'sine', hz: [900, 420], at: 0.78, ring: 0.08, volume: 0.5 },
    ],
  },
  // A crab's shell.
  锤螃蟹: {
    takes: 3,
    parts: [
      ...knock(620),
      { noise: 'band', hz: [1700, 900], narrow: 1, grit: 300, length: 0.14, attack: 0.005, release: 0.09 },
      tick(1250, 0.06, 0.3),
    ],
  },
} satisfies Record<string, Recipe>;

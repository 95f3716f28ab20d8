import type { Part, Recipe } from '../../engine/sound/recipe';
import { knock, scatter } from './gestures';

/** It cracks, and rolls away over the roofs. */
const thunder = (at: number, volume: number): Part[] => [
  { noise: 'band', hz: [1700, 700, 420], narrow: 0.6, at, length: 0.5, attack: 0.006, release: 0.4, volume },
  {
    noise: 'band',
    hz: [520, 380, 460, 330],
    narrow: 0.7,
    grit: 26,
    at: at + 0.1,
    length: 2.4,
    attack: 0.1,
    release: 1.5,
    volume: [volume, volume * 0.8, volume * 0.3],
  },
];

/** Weather, and animals. */
export const nature = {
  下雨: {
    loop: 3.2,
    volume: 0.4,
    parts: [
      { noise: 'band', hz: [1700, 1900, 1700], narrow: 0.5, volume: 0.5 },
      { noise: 'band', hz: 800, narrow: 0.7, volume: 0.3 },
      scatter(90, 3.2, { tone: 'sine', hz: [800, 1250], ring: 0.03, stray: 0.4 }, 0.35),
    ],
  },
  打雷: { room: 0.5, volume: 0.9, vary: 0.03, parts: [...thunder(0, 0.7), ...thunder(0.55, 1)] },
  单打雷: { room: 0.5, volume: 0.9, vary: 0.04, parts: thunder(0, 1) },
  // A fine day: warm air, and crickets far away.
  阳光明媚: {
    loop: 4,
    volume: 0.3,
    parts: [
      { noise: 'band', hz: [600, 800, 650, 900, 600], narrow: 0.6, volume: 0.5 },
      ...[0.4, 1.5, 2.9].map((at): Part => ({
        repeat: 5,
        every: 0.075,
        at,
        volume: [0.5, 1, 0.5],
        parts: [{ tone: 'sine', hz: [1750, 1850], length: 0.05, attack: 0.015, release: 0.02, volume: 0.35 }],
      })),
    ],
  },
  老鼠叫: {
    takes: 2,
    volume: 0.6,
    parts: [
      {
        repeat: 3,
        every: 0.15,
        loose: 0.2,
        parts: [{ tone: 'sine', hz: [1500, 2100, 1700], length: 0.1, attack: 0.02, release: 0.04, stray: 0.06, vibrato: [30, 0.03] }],
      },
    ],
  },
  // Tongs that squeak.
  吱吱: {
    volume: 0.6,
    parts: [
      {
        repeat: 2,
        every: 0.13,
        parts: [{ tone: 'triangle', hz: [980, 1350, 1200], length: 0.09, attack: 0.02, release: 0.03, vibrato: [38, 0.03] }],
      },
    ],
  },
  咩: {
    room: 0.2,
    vary: 0.05,
    parts: [
      {
        voice: 'meeeea',
        hz: [330, 360, 350, 340, 310],
        length: 0.85,
        attack: 0.05,
        release: 0.15,
        vibrato: [11, 0.045],
        swell: [11, 0.35],
        breath: 0.12,
        throat: 1.25,
      },
    ],
  },
  // Wet wool is shaken.
  抖: {
    loop: 1.6,
    volume: 0.5,
    parts: [
      { noise: 'band', hz: [700, 1100, 700], narrow: 0.8, grit: 400, swell: [10, 0.8] },
      scatter(26, 1.6, { tone: 'sine', hz: [700, 1150], ring: 0.03, stray: 0.4 }, 0.4),
    ],
  },
  抖动: {
    loop: 1.2,
    volume: 0.55,
    parts: [
      {
        repeat: 12,
        every: 0.1,
        loose: 0.25,
        parts: [
          { bell: 1.4, hz: 760, bright: 0.8, ring: 0.07, stray: 0.12 },
          { bell: 3, hz: 480, ring: 0.05, volume: 0.5, stray: 0.1 },
        ],
      },
    ],
  },
  老鹰叫声: {
    room: 0.5,
    volume: 0.6,
    parts: [
      { tone: 'triangle', hz: [1300, 1750, 1600, 1150], length: 0.8, attack: 0.03, release: 0.35, vibrato: [24, 0.02] },
      { noise: 'band', hz: [1700, 1500], narrow: 3, length: 0.75, attack: 0.05, release: 0.3, volume: 0.4 },
    ],
  },
  苍蝇拍子: {
    takes: 3,
    parts: [
      { noise: 'band', hz: [900, 1600], narrow: 1, length: 0.1, attack: 0.06, volume: 0.4 },
      { noise: 'band', hz: [1300, 700], attack: 0.003, at: 0.09, ring: 0.07 },
      ...knock(640, 0.09, 0.8),
    ],
  },
  猫跳: {
    volume: 0.75,
    vary: 0.04,
    parts: [
      { tone: 'triangle', hz: [330, 520, 760], length: 0.2, attack: 0.01, release: 0.08 },
      { tone: 'sine', hz: [420, 760], ring: 0.16, volume: 0.5 },
    ],
  },
  愤怒猫叫: {
    room: 0.2,
    parts: [
      { voice: 'riaaaar', hz: [420, 620, 700, 690, 560, 420], length: 0.7, attack: 0.04, release: 0.14, vibrato: [27, 0.05], breath: 0.3 },
      { noise: 'band', hz: [1500, 2000, 1400], narrow: 0.8, at: 0.62, length: 0.45, attack: 0.04, release: 0.25, volume: 0.35 },
    ],
  },
  吃东西猫叫: {
    room: 0.15,
    vary: 0.04,
    parts: [
      ...[0, 0.22, 0.44].map((at, i): Part => ({
        voice: 'mam',
        hz: [560 + 30 * i, 640 + 30 * i, 540],
        at,
        length: 0.18,
        attack: 0.03,
        release: 0.05,
      })),
    ],
  },
  // A dizzy cat counts stars.
  石头杀猫: {
    room: 0.2,
    parts: [
      ...knock(420),
      ...knock(610, 0.02, 0.6),
      { voice: 'miau', hz: [760, 900, 620], at: 0.06, length: 0.3, attack: 0.02, release: 0.08 },
    ],
  },
  猫嗝屁: {
    room: 0.3,
    vary: 0,
    parts: [
      { voice: 'miaaaou', hz: [620, 660, 560, 460, 380, 300], length: 1.1, attack: 0.05, release: 0.3, vibrato: [6, 0.04] },
      { tone: 'sine', hz: [880, 420], at: 1, ring: 0.3, volume: 0.3 },
    ],
  },
} satisfies Record<string, Recipe>;

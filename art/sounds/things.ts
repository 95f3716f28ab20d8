import type { Part, Recipe } from '../../engine/sound/recipe';
import { marimba, musicBox, ukulele } from './instruments';

const knock = (hz: number, at = 0, volume = 1): Part[] => [
  { bell: 3, hz, bright: 1.1, at, length: 0.12, ring: 0.13, volume },
  { noise: 'band', hz: hz * 3, at, length: 0.02, ring: 0.02, volume: volume * 0.5 },
];

const coin = (at: number, hz: number): Part => ({ bell: 1.51, hz, bright: 0.9, at, length: 0.4, ring: 0.45 });

/** What the things on the table say when they are handled. */
export const things = {
  点击泡沫: {
    takes: 6,
    vary: 0.06,
    parts: [
      { repeat: 1, every: 1, parts: [{ stray: 0.18, tone: 'sine', hz: [1050, 420], length: 0.035, ring: 0.04 }] },
      { repeat: 1, every: 1, parts: [{ stray: 0.25, noise: 'band', hz: 2100, narrow: 1.3, length: 0.03, ring: 0.025, volume: 1.1 }] },
      { repeat: 1, every: 0.02, loose: 1, volume: 0.3, parts: [{ stray: 0.3, noise: 'high', hz: 3600, at: 0.02, length: 0.03, ring: 0.03 }] },
    ],
  },
  // One wooden doll closes over another: a short twist, then the halves meet.
  套娃: {
    room: 0.25,
    parts: [
      { noise: 'band', hz: [700, 1000], narrow: 4, grit: 170, length: 0.12, attack: 0.03, release: 0.05, volume: 0.8 },
      ...knock(392, 0.13),
      ...knock(523, 0.2, 0.55),
    ],
  },
  // A row of dolls shuffles up.
  套娃音效: {
    room: 0.2,
    volume: 0.8,
    parts: [{ repeat: 4, every: 0.07, climb: 1.122, loose: 0.15, volume: [0.6, 1], parts: knock(440) }],
  },
  // The shop bell, and coins into the till.
  开始营业: {
    room: 0.4,
    vary: 0,
    parts: [
      { notes: 'E6 C6:2 G6+C7', beat: 0.13, on: musicBox },
      coin(0.62, 2350),
      coin(0.7, 2800),
      { ...coin(0.8, 2100), volume: 0.7 } as Part,
      ...knock(330, 0.56, 0.7),
    ],
  },
  烧烤: {
    volume: 0.6,
    parts: [
      { noise: 'high', hz: 3000, grit: 1500, length: 2.6, attack: 0.12, release: 0.9, swell: [2.3, 0.3] },
      { noise: 'band', hz: 1300, length: 2.4, attack: 0.15, release: 0.9, volume: 0.3 },
      { repeat: 40, every: 0.055, loose: 1, volume: [0.9, 0.9, 0.3], parts: [{ stray: 0.5, noise: 'band', hz: 2600, narrow: 2, length: 0.02, ring: 0.02 }] },
    ],
  },
  // The tune of the liquid detergent, over a bottle that gurgles along.
  洗衣液: {
    loop: 3.2,
    vary: 0,
    room: 0.2,
    volume: 0.6,
    parts: [
      { notes: 'E5 G5 C6 G5 | A5 G5 E5 . | F5 A5 G5 E5 | D5 G5 C5 .', beat: 0.2, on: marimba },
      { notes: 'C4+E4:2 G4 . F4+A4:2 G4 . | F4+A4:2 C4+E4:2 B3+F4:2 C4+E4:2', beat: 0.2, on: ukulele, volume: 0.35 },
      { repeat: 16, every: 0.2, loose: 0.3, volume: 0.5, parts: [{ stray: 0.12, tone: 'sine', hz: [300, 460, 600], length: 0.1, attack: 0.015, ring: 0.14 }] },
    ],
  },
  盒子打开: {
    room: 0.2,
    parts: [
      { noise: 'band', hz: [700, 1600], narrow: 1.2, grit: 200, length: 0.16, attack: 0.05, release: 0.07, volume: 0.6 },
      ...knock(494, 0.14, 0.8),
      { tone: 'sine', hz: [380, 700], at: 0.13, length: 0.09, ring: 0.1, volume: 0.5 },
    ],
  },
  盒子关上: {
    room: 0.2,
    parts: [
      { noise: 'band', hz: [1500, 700], length: 0.1, attack: 0.04, release: 0.04, volume: 0.4 },
      ...knock(330, 0.09),
      ...knock(247, 0.1, 0.7),
    ],
  },
  开门: {
    room: 0.35,
    parts: [
      { bell: 1.4, hz: 1200, bright: 0.7, length: 0.06, ring: 0.06, volume: 0.6 },
      ...knock(620, 0.05, 0.5),
      { tone: 'triangle', hz: [310, 420, 380, 520], at: 0.14, length: 0.34, attack: 0.05, release: 0.1, vibrato: [23, 0.06], volume: [0.1, 0.22, 0.12] },
      { noise: 'band', hz: [500, 900], at: 0.12, length: 0.4, attack: 0.15, release: 0.2, volume: 0.4 },
    ],
  },
  关门: {
    room: 0.4,
    parts: [
      { noise: 'band', hz: [900, 500], length: 0.16, attack: 0.08, release: 0.04, volume: 0.35 },
      { tone: 'sine', hz: [210, 110], at: 0.15, length: 0.14, ring: 0.15 },
      ...knock(262, 0.15),
      { bell: 1.4, hz: 1100, bright: 0.7, at: 0.19, length: 0.05, ring: 0.05, volume: 0.5 },
    ],
  },
  开关: {
    parts: [
      { bell: 3, hz: 1150, bright: 1, length: 0.03, ring: 0.03, volume: 0.7 },
      { bell: 3, hz: 760, bright: 1, at: 0.045, length: 0.06, ring: 0.05 },
      { noise: 'band', hz: 3000, at: 0.045, length: 0.015, ring: 0.015, volume: 0.6 },
    ],
  },
  存钱: {
    room: 0.25,
    parts: [coin(0, 2250), { ...coin(0.08, 2990), volume: 0.8 } as Part, ...knock(440, 0.2, 0.4)],
  },
  拉链: {
    parts: [
      { repeat: 30, every: 0.014, climb: 1.022, volume: [0.5, 1, 0.9], parts: [{ noise: 'band', hz: 1700, narrow: 2.5, length: 0.013, ring: 0.014 }] },
      { bell: 1.4, hz: 1800, bright: 0.6, at: 0.43, length: 0.05, ring: 0.05, volume: 0.4 },
    ],
  },
  // A page turned: lifted with a rustle, laid down with a flap.
  翻书: {
    takes: 2,
    volume: 0.8,
    parts: [
      { noise: 'band', hz: [1800, 3800, 2600], grit: 380, length: 0.26, attack: 0.08, release: 0.1, volume: 0.7 },
      { noise: 'band', hz: [1500, 800], at: 0.27, length: 0.1, attack: 0.01, ring: 0.1 },
    ],
  },
  撕: {
    takes: 2,
    volume: 0.8,
    parts: [{ noise: 'band', hz: [1700, 2600, 3900], grit: 260, length: 0.4, attack: 0.02, release: 0.06, volume: [0.6, 0.8, 1] }],
  },
  剪刀: {
    volume: 0.8,
    takes: 2,
    parts: [
      { noise: 'band', hz: [2200, 4200], narrow: 2, grit: 900, length: 0.11, attack: 0.03, release: 0.02, volume: 0.6 },
      { bell: 1.4, hz: 2700, bright: 0.6, at: 0.11, length: 0.06, ring: 0.06, volume: 0.6 },
      { noise: 'band', hz: 3000, at: 0.11, length: 0.02, ring: 0.02 },
    ],
  },
  // A knife through something crisp, down to the board.
  切: {
    takes: 3,
    parts: [
      { noise: 'band', hz: [3200, 1800], grit: 300, length: 0.06, attack: 0.01, release: 0.02, volume: 0.6 },
      ...knock(370, 0.055),
    ],
  },
  倒粉状: {
    volume: 0.6,
    parts: [{ noise: 'high', hz: [2800, 3600, 3000], grit: 2200, length: 1.1, attack: 0.12, release: 0.35, swell: [6, 0.3] }],
  },
} satisfies Record<string, Recipe>;

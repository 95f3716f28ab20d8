import type { Recipe } from '../../engine/sound/recipe';
import { accordion, handDrum, marimba, musicBox, shaker, shimmer, stringBass, times, ukulele, whistle } from './band';
import { knock } from './gestures';

/** Right, wrong, chosen, done, and the tunes that single levels have. All in C, like the music. */
export const signals = {
  正确: {
    vary: 0,
    room: 0.3,
    volume: 0.85,
    parts: [
      { notes: 'E5 G5 C6:3', beat: 0.08, on: marimba },
      { notes: '.:2 C6+E6:3', beat: 0.08, on: musicBox, volume: 0.4 },
    ],
  },
  成功: {
    vary: 0,
    room: 0.4,
    volume: 0.85,
    parts: [
      { notes: 'C5 E5 G5 C6:4', beat: 0.09, on: marimba },
      { notes: '.:3 C4+E4+G4:4', beat: 0.09, on: ukulele, volume: 0.6 },
    ],
  },
  // Two notes down: no harm done.
  错误: {
    vary: 0,
    room: 0.2,
    volume: 0.8,
    parts: [{ notes: 'E5 C5:3', beat: 0.13, on: marimba }, ...knock(392, 0, 0.4), ...knock(330, 0.13, 0.4)],
  },
  成功通关: {
    vary: 0,
    room: 0.4,
    parts: [
      { notes: 'G4 C5 E5 G5 . E5 G5:5', beat: 0.1, on: marimba },
      { notes: '.:6 C5+E5+G5+C6:5', beat: 0.1, on: musicBox, volume: 0.5 },
      { notes: 'C3:3 G3:3 C3:5', beat: 0.1, on: stringBass, volume: 0.7 },
      { ...shimmer, at: 0.5, volume: 0.06 },
    ],
  },
  选中音效: {
    volume: 0.8,
    vary: 0.01,
    parts: [
      { bell: 3, hz: 784, bright: 0.8, ring: 0.1 },
      { bell: 4, hz: 1175, bright: 0.3, at: 0.04, ring: 0.16, volume: 0.4 },
    ],
  },
  // Three dots of sauce.
  点点点: { volume: 0.75, parts: [{ repeat: 3, every: 0.12, climb: 1.12, parts: [{ tone: 'sine', hz: [420, 640], ring: 0.08 }] }] },
  水果: {
    volume: 0.8,
    parts: [
      { tone: 'sine', hz: [420, 840], ring: 0.1 },
      { bell: 4, hz: 1047, bright: 0.4, at: 0.06, ring: 0.25, volume: 0.5 },
    ],
  },
  金色砖块: {
    room: 0.3,
    vary: 0.01,
    volume: 0.8,
    parts: [...knock(520, 0, 0.7), { notes: 'G5 C6:3', beat: 0.07, on: { ...musicBox, length: 0.8 } }],
  },
  // A puff of air, and a bubble that bursts.
  气: { takes: 2, volume: 0.65, parts: [{ noise: 'band', hz: [1500, 900, 600], narrow: 0.8, length: 0.4, attack: 0.02, release: 0.3 }] },
  啵: {
    takes: 2,
    vary: 0.05,
    parts: [
      { tone: 'sine', hz: [330, 900], ring: 0.07 },
      { noise: 'band', hz: 1200, ring: 0.02, volume: 0.4 },
    ],
  },
  // Something rushes by.
  冲: {
    takes: 2,
    volume: 0.8,
    parts: [
      { noise: 'band', hz: [400, 1500, 700], narrow: 0.9, length: 0.45, attack: 0.16, release: 0.22 },
      { tone: 'triangle', hz: [300, 520, 360], length: 0.4, attack: 0.14, release: 0.2, volume: 0.15 },
    ],
  },
  // What a phone plays while it is repaired.
  节奏: {
    loop: 16 * 0.25,
    vary: 0,
    volume: 0.4,
    parts: [
      { notes: times(2, 'X . . x X . x .'), beat: 0.25, on: handDrum },
      { notes: times(2, '. . X . . . X .'), beat: 0.25, on: { noise: 'band', hz: 1300, ring: 0.09 }, volume: 0.5 },
      { notes: times(2, 'x x X x x x X x'), beat: 0.25, on: shaker, volume: 0.3 },
      { notes: 'A4 . C5 E5 . D5 C5 . | G4 . C5 D5 . C5 A4 .', beat: 0.25, on: marimba, volume: 0.6 },
      { notes: 'A2:3 A2:3 E3:2 | F2:3 F2:3 G2:2', beat: 0.25, on: stringBass, volume: 0.8 },
    ],
  },
  片头曲: {
    vary: 0,
    room: 0.5,
    volume: 0.8,
    parts: [
      { notes: 'E5 G5 A5:2 G5 E5 D5:2 | C5 D5 E5 G5 D5:4 | E5 G5 A5:2 C6 A5 G5:2 | E5 D5 C5:6', beat: 0.28, on: whistle },
      { notes: times(2, 'C4 G4 E4 G4 A3 E4 C4 E4 | F3 C4 A3 C4 G3 D4 B3 D4'), beat: 0.28, on: ukulele, volume: 0.6 },
      { notes: times(2, 'C4+E4:4 A3+C4:4 | F3+A3:4 G3+B3:4'), beat: 0.28, on: accordion, volume: 0.3 },
    ],
  },
  // A chase, a hop and a run, for levels that are played like an old game.
  欢快bgm: {
    loop: 64 * 0.17,
    vary: 0,
    room: 0.25,
    volume: 0.35,
    parts: [
      {
        notes: `C5 . E5 G5 . E5 C5 . | D5 . F5 A5 . F5 D5 . | E5 . G5 B5 . G5 E5 . | D5 E5 F5 D5 G5:2 . .
          C6 . G5 E5 . G5 C5 . | A5 . F5 D5 . F5 A4 . | G5 F5 E5 D5 C5 D5 E5 B4 | C5 . G4 . C5:2 . .`,
        beat: 0.17,
        on: { ...marimba, ring: 0.6 },
      },
      {
        notes:
          'C3:2 G3:2 C3:2 G3:2 | D3:2 A3:2 D3:2 A3:2 | E3:2 B3:2 E3:2 B3:2 | G2:2 D3:2 G2:2 B2:2 | C3:2 G3:2 C3:2 G3:2 | F2:2 C3:2 F2:2 A2:2 | G2:2 D3:2 G2:2 D3:2 | C3:2 G2:2 C3:4',
        beat: 0.17,
        on: stringBass,
        volume: 0.7,
      },
      { notes: times(8, 'x . X . x . X x'), beat: 0.17, on: shaker, volume: 0.35 },
    ],
  },
  // Things that are heard as soon as one reads of them.
  小提琴: {
    room: 0.35,
    volume: 0.7,
    parts: [440, 554, 659].map((hz, index) => ({ tone: 'triangle', hz, at: index * 0.16, attack: 0.05, length: 0.2, release: 0.12, swell: [6, 0.3] })),
  },
  貓頭鷹: {
    room: 0.3,
    parts: [0, 0.3].map((at) => ({ tone: 'sine', hz: [430, 400, 360], at, attack: 0.04, length: 0.18, release: 0.1 })),
  },
  腳踏車: { room: 0.2, volume: 0.7, parts: [0, 0.07, 0.34, 0.41].map((at) => ({ bell: 3.5, hz: 1480, at, ring: 0.25 })) },
  機器人: { volume: 0.5, parts: [660, 880, 590, 990].map((hz, index) => ({ tone: 'buzz', hz, at: index * 0.09, length: 0.06, release: 0.02 })) },
  聖誕樹: { room: 0.3, volume: 0.7, parts: [784, 784, 784, 988, 659].map((hz, index) => ({ bell: 4, hz, at: [0, 0.16, 0.32, 0.6, 0.76][index], ring: 0.4 })) },
  // The clapperboard of a film.
  打板: { room: 0.3, parts: [...knock(760, 0, 1.2), ...knock(1150, 0.015, 0.7)] },
} satisfies Record<string, Recipe>;

import type { Recipe } from '../../engine/sound/recipe';
import { handDrum, marimba, musicBox, shaker, shimmer, stringBass, ukulele, whistle } from './band';
import { knock, scatter } from './gestures';

/** All in C, like the music that they sound over. */
export const jingles = {
  收纳成功: {
    room: 0.5,
    vary: 0,
    parts: [
      { notes: 'G4 C5 E5 G5 . E5 | G5 C6:6', beat: 0.11, on: marimba },
      { notes: 'G5 C6 E6 G6 . E6 | G6 E6+G6+C7:6', beat: 0.11, on: musicBox, volume: 0.35 },
      { notes: 'C4+E4+G4:4 B3+D4+G4:2 | . C4+E4+G4+C5:6', beat: 0.11, on: ukulele, volume: 0.6 },
      { notes: 'C3:4 G3:2 | G2 C3:6', beat: 0.11, on: stringBass, volume: 0.8 },
      { notes: 'x . x x X x | x X', beat: 0.11, on: shaker, volume: 0.6 },
      { ...shimmer, at: 0.75, volume: 0.06 },
    ],
  },
  // Four steps down, and a sigh.
  收纳失败: {
    room: 0.5,
    vary: 0,
    volume: 0.8,
    parts: [
      { notes: 'E5:2 D5:2 C5:2 A4:4', beat: 0.14, on: marimba },
      { notes: 'A3+C4:4 F3+A3:2 A3+C4+E4:4', beat: 0.14, on: ukulele, volume: 0.6 },
      { notes: 'A2:4 F2:2 A2:4', beat: 0.14, on: stringBass, volume: 0.7 },
      {
        tone: 'sine', hz: [880, 872, 784], at: 0.95, length: 0.7, attack: 0.12, vibrato: [5.5, 0.012],
        volume: [0.22, 0.15, 0],
      },
    ],
  },
  // One of the three counts before a level that runs against the clock, and the start after them.
  倒计时1: { vary: 0, room: 0.25, parts: [{ bell: 3, hz: 523, bright: 1, ring: 0.22 }, ...knock(523, 0, 0.6)] },
  倒计时2: {
    vary: 0,
    room: 0.4,
    parts: [
      { notes: 'C5+G5 . C6+E6', beat: 0.06, on: marimba },
      { ...handDrum, volume: 0.5 },
      { noise: 'band', hz: [700, 2600, 1400], length: 0.5, attack: 0.12, release: 0.25, volume: 0.35 },
    ],
  },
  // Tiny bells that run up into a shimmer.
  变干净: {
    room: 0.6,
    vary: 0,
    parts: [
      { notes: 'G5 C6 D6 E6 G6 C7 . E7 c7 g7', beat: 0.075, on: { ...musicBox, length: 1.1 } },
      { ...scatter(9, 0.8, { bell: 3.5, hz: 3300, bright: 0.3, ring: 0.25, stray: 0.25 }, [0.3, 0.05]), at: 0.45 },
      { ...shimmer, volume: 0.12 },
    ],
  },
  // Each star of a result begins higher than the one before, and the last one ends on a chord.
  星星: {
    room: 0.4,
    vary: 0,
    inTurn: 20,
    takes: ['C5 E5 G5 C6', 'E5 G5 C6 E6', 'G5 C6 E6 G6 C6+E6+G6+C7'].map((notes) => [
      { notes, beat: 0.055, on: { ...musicBox, length: 0.9 } },
    ]),
    parts: [
      { tone: 'sine', hz: [500, 1000], attack: 0.03, ring: 0.15, volume: 0.3 },
      { ...shimmer, length: 0.6, volume: 0.1 },
    ],
  },
  // A present: a run up, a drum, and the chord that opens it.
  获得弹窗音效: {
    room: 0.5,
    vary: 0,
    parts: [
      { notes: 'C5 E5 G5 B5 C6 E6 G6:4 C6+E6+G6', beat: 0.07, on: musicBox },
      { notes: '.:6 C4+E4+G4:4 C4+E4+G4+C5', beat: 0.07, on: ukulele, volume: 0.8 },
      { ...handDrum, at: 0.42, volume: 0.6 },
      { ...shimmer, at: 0.2, volume: 0.12 },
    ],
  },
  // The shop bell, and the first coins in the till.
  开始营业: {
    room: 0.4,
    vary: 0,
    parts: [
      { notes: 'E6 C6:2 G6+C7', beat: 0.13, on: { ...musicBox, length: 1.1 } },
      ...knock(330, 0.56, 0.7),
      {
        repeat: 3, every: 0.09, at: 0.62, loose: 0.3, volume: [1, 0.7],
        parts: [{ bell: 1.51, hz: 2400, ring: 0.45, stray: 0.2 }],
      },
    ],
  },
  // Important news, from a very small studio: a ticker under a fanfare.
  新闻: {
    room: 0.4,
    vary: 0,
    volume: 0.75,
    parts: [
      { notes: 'C5 C5 C5 G5:3 | E5 E5 E5 C6:3 | G5 G5 A5 B5 C6:6', beat: 0.13, on: marimba },
      { notes: 'C3:3 G3:3 | C3:3 G3:3 | F3:2 G3:2 C3:6', beat: 0.13, on: stringBass, volume: 0.8 },
      { notes: '.:3 C4+E4+G4:3 | .:3 C4+E4+G4:3 | F4+A4:2 G4+B4:2 C4+E4+G4:6', beat: 0.13, on: ukulele, volume: 0.6 },
      { repeat: 34, every: 0.065, loose: 0.15, volume: [0.3, 0.15], parts: knock(1500, 0, 0.5) },
    ],
  },
  // A waltz for two hearts and a moon.
  连续剧: {
    room: 0.6,
    vary: 0,
    volume: 0.85,
    parts: [
      { notes: 'E5:3 G5:2 E5 | A5:4 G5:2 | F5:3 E5:2 D5 | G5:6 | C6:3 B5:2 A5 | G5:6', beat: 0.16, on: whistle },
      { notes: 'C4:2 E4 G4 E4:2 | F4:2 A4 C5 A4:2 | D4:2 F4 A4 F4:2 | B3:2 D4 G4 D4:2 | F4:2 A4 C5 A4:2 | C4+E4+G4:6', beat: 0.16, on: ukulele, volume: 0.7 },
      { notes: 'C3:6 | F3:6 | D3:6 | G2:6 | F2:6 | C3:6', beat: 0.16, on: stringBass, volume: 0.7 },
      { ...shimmer, at: 4.7, volume: 0.08 },
    ],
  },
  // The song of the liquid detergent, to which its bottle gurgles.
  洗衣液: {
    loop: 3.2,
    vary: 0,
    room: 0.2,
    volume: 0.6,
    parts: [
      { notes: 'E5 G5 C6 G5 | A5 G5 E5 . | F5 A5 G5 E5 | D5 G5 C5 .', beat: 0.2, on: marimba },
      { notes: 'C4+E4:2 g4:2 F4+A4:2 g4:2 | F4+A4:2 C4+E4:2 B3+F4:2 C4+E4:2', beat: 0.2, on: ukulele, volume: 0.6 },
      {
        repeat: 16, every: 0.2, volume: 0.6,
        parts: [{ tone: 'sine', hz: [300, 460, 600], attack: 0.015, ring: 0.14, stray: 0.12 }],
      },
    ],
  },
} satisfies Record<string, Recipe>;

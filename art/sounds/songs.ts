import type { Recipe } from '../../engine/sound/recipe';
import { handDrum, marimba, musicBox, shaker, shimmer, stringBass, times, ukulele, whistle } from './band';

const beat = 0.25;
const lute = { ...ukulele, length: 1.4 };

const heartbeat = 'X . x . . . X . x . . .';
const throwTune = `
  C5 . E5 G5 . G5 A5 . | G5 . E5 C5:2 . D5 . | E5 . G5 A5 . C6 A5 . | G5:4 .:4
  C5 . E5 G5 . G5 A5 . | C6 . A5 G5:2 . E5 . | D5 . E5 G5 . E5 D5 . | C5:4 .:4`;
const throwBass = `
  C3:3 C3 G2:2 C3:2 | A2:3 A2 E2:2 A2:2 | F2:3 F2 C3:2 F2:2 | G2:3 G2 D3:2 G2:2
  C3:3 C3 G2:2 C3:2 | A2:3 A2 E2:2 A2:2 | D3:3 D3 G2:2 B2:2 | C3:3 G2 C3:4`;

/** On tiptoe, with a stumble in each fourth bar. */
const sneakBeat = 0.17;
const sneakTune = `
  E4 . G4 . A4 . C5 . | B4 . G4 . E4 .:3      | E4 . G4 . A4 . D5 . | C5 b4 A4 . .:2 e5 d#5
  A4 . C5 . E5 . D5 . | C5 . A4 . G4 .:3      | F4 . A4 . C5 . B4 . | A4 . E4 . A4:2 .:2`;
const sneakBass = `
  A2:2 E3:2 A2:2 E3:2 | E2:2 B2:2 E2:2 G2:2   | A2:2 E3:2 D3:2 A2:2 | E2:2 G#2:2 A2:2 .:2
  F2:2 C3:2 F2:2 C3:2 | C3:2 G2:2 C3:2 E3:2   | D3:2 A2:2 E2:2 B2:2 | A2:2 E2:2 A2:4`;

/** Music of a single level, for the scene at its end, or under a talk. */
export const songs = {
  '73bgm': {
    loop: 8 * 8 * sneakBeat,
    room: 0.3,
    vary: 0,
    volume: 0.42,
    parts: [
      { notes: sneakTune, beat: sneakBeat, swing: 0.16, on: { ...marimba, length: 0.3, ring: 0.5 } },
      { notes: sneakBass, beat: sneakBeat, swing: 0.16, on: stringBass, volume: 0.8 },
      { notes: times(8, '. x X . . x X x'), beat: sneakBeat, swing: 0.16, on: shaker, volume: 0.4 },
    ],
  },
  // A flute over a lute: the princess of a costume film enters.
  古装配乐: {
    room: 0.6,
    vary: 0,
    volume: 0.75,
    parts: [
      { notes: '.:2 E5 G5 A5:4 | C6:3 A5 G5:4 | A5:2 G5 E5 D5:2 E5:2 | G5:2 A5:2 C6:6', beat, on: { ...whistle, vibrato: [5, 0.014] }, volume: 0.3 },
      { notes: 'A3 E4 A4 C5 E5 C5 A4 E4 | C4 G4 C5 E5 G5 E5 C5 G4 | D4 A4 D5 E5 A5 E5 D5 A4 | C4 G4 C5 E5 G5+C6:6', beat, on: lute, volume: 0.8 },
      { notes: 'A5 c6 a5 c6 E6:4 | .:8 | .:4 A5 a5 a5 a5 | C6 c6 c6 c6 C6+E6:6', beat, on: { ...musicBox, length: 0.9 }, volume: 0.3 },
      { notes: 'A2:8 | C3:8 | D3:4 A2:4 | C3:8', beat, on: stringBass, volume: 0.6 },
      { ...shimmer, at: 6.2, volume: 0.08 },
    ],
  },
  // Few notes of a zither, with room to breathe: for work that must not be hurried.
  level77Music: {
    loop: 64 * 0.36,
    room: 0.8,
    vary: 0,
    volume: 0.42,
    parts: [
      {
        notes: 'E4:3 G4 A4:4 | C5:2 A4:2 G4:4 | D4:3 E4 G4:4 | A4:2 G4 E4 D4:4 | E4:3 G4 C5:4 | D5:2 C5:2 A4:4 | G4:3 A4 E4:4 | D4:2 E4 G4 C4:4',
        beat: 0.36,
        on: { ...lute, length: 2.2, ring: 3 },
        volume: 0.9,
      },
      { notes: 'A2:8 | C3:8 | G2:8 | D3:8 | A2:8 | D3:8 | C3:8 | C3:8', beat: 0.36, on: { ...stringBass, length: 2.4 }, volume: 0.45 },
      { notes: '.:24 | .:4 e6 g6:3 | .:24 | .:4 g6 c6:3', beat: 0.36, on: musicBox, volume: 0.16 },
    ],
  },
  // Under people who chat, and under two of whom one has something to say.
  闲聊: {
    loop: 16 * 0.19,
    vary: 0,
    volume: 0.3,
    parts: [
      { notes: 'C4+G4 . c4+e4 . A3+E4 . c4+e4 . | F3+C4 . a3+c4 . G3+D4 . b3+d4 .', beat: 0.19, on: ukulele, volume: 0.7 },
      { notes: 'C3:4 A2:4 | F2:4 G2:4', beat: 0.19, on: stringBass, volume: 0.6 },
      { notes: times(2, 'x . X . x . X x'), beat: 0.19, on: shaker, volume: 0.4 },
    ],
  },
  // Two people think of a day that they have had together.
  两人的歌: {
    loop: 32 * 0.24,
    room: 0.35,
    vary: 0,
    volume: 0.6,
    parts: [
      { notes: 'E5:3 G5 C5:4 | D5:3 E5 A4:4 | C5:2 A4 C5 F5:3 E5 | D5:2 E5:2 D5:4', beat: 0.24, on: whistle, volume: 0.26 },
      { notes: 'C4 e4 G4 e4 c5 e4 G4 e4 | A3 e4 A4 e4 c5 e4 A4 e4 | F3 c4 A4 c4 f4 c4 A4 c4 | G3 d4 G4 d4 b4 d4 G4 d4', beat: 0.24, on: ukulele, volume: 0.7 },
      { notes: 'C3:8 | A2:8 | F2:8 | G2:8', beat: 0.24, on: stringBass, volume: 0.55 },
    ],
  },
  心跳: {
    loop: 0.9 * 2,
    vary: 0,
    volume: 0.5,
    parts: [
      // A phone's speaker has only the upper one, and the ear adds the lower.
      { notes: heartbeat, beat: 0.15, on: { ...handDrum, hz: [230, 150, 120] }, volume: 0.6 },
      { notes: heartbeat, beat: 0.15, on: { ...handDrum, hz: [690, 450, 360] }, volume: 0.7 },
      { notes: 'c4 . g4 . . . a3 . e4 . . .', beat: 0.15, on: musicBox, volume: 0.16 },
    ],
  },
  // Claps, a bouncing bass, and a tune to throw balls to.
  投篮曲: {
    loop: 64 * 0.2,
    room: 0.3,
    vary: 0,
    volume: 0.42,
    parts: [
      { notes: throwTune, beat: 0.2, on: { ...marimba, length: 0.4 } },
      { notes: throwBass, beat: 0.2, on: stringBass, volume: 0.8 },
      { notes: Array<string>(8).fill('X:2 . x X:2 . x').join(' | '), beat: 0.2, on: handDrum, volume: 0.6 },
      { notes: Array<string>(8).fill('.:2 X:2 .:2 X x').join(' | '), beat: 0.2, on: shaker, volume: 0.6 },
    ],
  },
} satisfies Record<string, Recipe>;

import type { Recipe } from '../../engine/sound/recipe';
import { accordion, musicBox, shimmer } from './band';
import { knock, scatter, tick } from './gestures';

export const machines = {
  // A razor that runs in the hand.
  震动: {
    loop: 1,
    volume: 0.5,
    parts: [
      { tone: 'buzz', hz: 178, dull: 1800, volume: 0.5, swell: [15, 0.3] },
      { tone: 'triangle', hz: 535, volume: 0.25, swell: [15, 0.3] },
      { noise: 'band', hz: 1300, grit: 178, volume: 0.6 },
    ],
  },
  // It bites: the motor slows down and hair crackles.
  剃毛: {
    takes: 2,
    volume: 0.6,
    parts: [
      { tone: 'buzz', hz: [190, 168, 175, 190], dull: 1800, length: 0.9, attack: 0.06, release: 0.12, volume: 0.3 },
      { noise: 'band', hz: [1300, 1900, 1500], grit: 420, length: 0.8, at: 0.05, attack: 0.15, release: 0.2 },
    ],
  },
  烘干机: {
    loop: 2,
    volume: 0.5,
    parts: [
      { noise: 'band', hz: 1000, narrow: 0.6 },
      { noise: 'high', hz: 3500, volume: 0.2 },
      { tone: 'buzz', hz: 240, dull: 900, volume: 0.08 },
      { tone: 'sine', hz: 1260, volume: 0.03, vibrato: [1.5, 0.01] },
    ],
  },
  // Pieces of powder between a steel foot and glass.
  打碎器: {
    loop: 1,
    volume: 0.5,
    parts: [
      { tone: 'buzz', hz: 140, dull: 1100, volume: 0.4, swell: [10, 0.4] },
      { noise: 'band', hz: [1600, 2600, 1600], grit: 700, volume: 0.6, swell: [5, 0.5] },
      scatter(9, 1, { bell: 2, hz: 1800, bright: 0.5, ring: 0.05, stray: 0.3 }, 0.3),
    ],
  },
  滚轮打磨机: {
    loop: 1.2,
    volume: 0.5,
    parts: [
      { tone: 'buzz', hz: 120, dull: 900, volume: 0.35, swell: [5, 0.3] },
      { noise: 'band', hz: [900, 1500, 900], grit: 500, swell: [2.5, 0.4] },
    ],
  },
  打磨机: {
    loop: 1.5,
    volume: 0.5,
    parts: [
      { tone: 'buzz', hz: 205, dull: 1900, volume: 0.4, swell: [8, 0.25], vibrato: [2, 0.02] },
      { tone: 'buzz', hz: 411, dull: 1900, volume: 0.2 },
      { noise: 'band', hz: [2000, 2900, 2000], grit: 900, swell: [2, 0.35] },
    ],
  },
  // Steam, and a hot plate that slides over cloth.
  熨斗: {
    loop: 1.8,
    volume: 0.5,
    parts: [
      { noise: 'high', hz: 3600, length: 0.75, attack: 0.06, release: 0.5, volume: 0.7 },
      {
        repeat: 2, every: 0.9,
        parts: [{ noise: 'band', hz: [700, 1100, 750], length: 0.9, attack: 0.3, release: 0.35, stray: 0.1 }],
      },
      scatter(14, 1.8, { tone: 'sine', hz: [600, 1000], ring: 0.05, stray: 0.4 }, 0.15),
    ],
  },
  // A fan: air, a motor, and a blade that passes.
  持续转动: {
    loop: 1.2,
    volume: 0.5,
    parts: [
      { noise: 'band', hz: 700, narrow: 0.5, swell: [15, 0.25] },
      { noise: 'low', hz: 400, volume: 0.5 },
      { tone: 'buzz', hz: 120, dull: 700, volume: 0.1 },
    ],
  },
  电风扇启动: {
    volume: 0.6,
    parts: [
      { noise: 'band', hz: [250, 500, 800, 900, 800], narrow: 0.6, length: 2, attack: 0.8, release: 0.7 },
      { tone: 'buzz', hz: [50, 90, 120, 120], dull: 700, length: 1.8, attack: 0.4, release: 0.6, volume: 0.2 },
    ],
  },
  风扇开关: { parts: [tick(1500, 0, 0.5), ...knock(620, 0.02), ...knock(410, 0.07, 0.6)] },
  // A fuse blows: a crack, a fizz of sparks, and the machine sinks away.
  短路: {
    room: 0.3,
    volume: 0.8,
    vary: 0,
    parts: [
      { noise: 'band', hz: [2400, 800], narrow: 0.7, ring: 0.16 },
      { tone: 'buzz', hz: [118, 122, 60, 40], dull: 2200, length: 0.9, attack: 0.005, release: 0.4, volume: [0.16, 0.1, 0.05] },
      scatter(26, 0.8, { noise: 'high', hz: 2800, ring: 0.02, stray: 0.4 }, [1, 0.7, 0.2]),
      { tone: 'triangle', hz: [760, 520, 240], at: 0.25, length: 0.8, attack: 0.03, release: 0.4, volume: 0.25 },
    ],
  },
  // A blue flame that spits sparks.
  电焊: {
    loop: 1.3,
    volume: 0.5,
    parts: [
      { tone: 'buzz', hz: 100, dull: 1600, volume: 0.3, swell: [23, 0.6] },
      { noise: 'high', hz: 3800, grit: 300, volume: 0.5, swell: [9, 0.5] },
      scatter(18, 1.3, { noise: 'band', hz: 5200, narrow: 2, ring: 0.03, stray: 0.4 }, 0.5),
    ],
  },
  // A flat hand on an old case: everything in it rattles.
  拍打: {
    takes: 2,
    room: 0.15,
    parts: [
      { noise: 'band', hz: [1500, 700], narrow: 0.8, attack: 0.004, ring: 0.07 },
      { tone: 'sine', hz: [210, 130], ring: 0.16, volume: 0.5 },
      ...knock(700, 0, 0.8),
      tick(1250, 0.07, 0.25),
    ],
  },
  // No channel: the air between the stations.
  雪花: {
    loop: 1.6,
    volume: 0.32,
    parts: [
      { noise: 'band', hz: [2600, 3400, 2600], narrow: 0.4, swell: [5, 0.2] },
      { tone: 'buzz', hz: 50, dull: 500, volume: 0.15 },
      scatter(7, 1.6, { noise: 'high', hz: 4800, ring: 0.03 }, 0.5),
    ],
  },
  // A computer wakes: its button, its fans, and three friendly notes.
  开机音效: {
    room: 0.4,
    vary: 0,
    parts: [
      tick(1300, 0, 0.8),
      { noise: 'band', hz: [260, 700, 1100, 1000, 900], narrow: 0.7, at: 0.1, length: 3.4, attack: 0.9, release: 0.8, volume: 0.35 },
      { tone: 'sine', hz: [90, 230, 330, 330], at: 0.1, length: 3.2, attack: 0.8, release: 0.8, volume: 0.12 },
      { notes: 'C5 G5 E6 C6+G6:6', beat: 0.17, at: 0.95, on: musicBox },
      { notes: 'C4+G4:9', beat: 0.17, at: 0.95, on: { ...accordion, attack: 0.2 }, volume: 0.3 },
      { ...shimmer, at: 1.4, volume: 0.1 },
    ],
  },
  // A phone wakes: one note for each toe of a paw, one for its pad, and a sunrise.
  手机开机: {
    room: 0.5,
    vary: 0,
    parts: [
      { notes: 'C5 E5 G5 B5 . E5+G5+C6:4 . . . G5 C6 E6 G6:6', beat: 0.2, at: 0.3, on: musicBox },
      { notes: '. . . . . C4+G4:7 . . . C4+E4+G4:8', beat: 0.2, at: 0.3, on: { ...accordion, attack: 0.3 }, volume: 0.35 },
      { ...shimmer, at: 1.2, volume: 0.1 },
    ],
  },
  // Small, shrill, and impossible to miss.
  老手机铃声: {
    loop: 2.4,
    volume: 0.6,
    vary: 0,
    parts: [
      { notes: 'E6 D6 G5:2 A5:2 | C6 B5 E5:2 G5:2 | B5 A5 D5:2 F5:2 | A5:4', beat: 0.1, on: { tone: 'buzz', hz: 440, dull: 3200, attack: 0.004, release: 0.02, volume: 0.5 } },
      { repeat: 2, every: 0.6, parts: [{ tone: 'buzz', hz: 150, dull: 700, length: 0.35, attack: 0.02, release: 0.05, volume: 0.25 }] },
    ],
  },
  // A large key that clicks, and its tone.
  按键: {
    volume: 0.7,
    vary: 0,
    parts: [tick(1700, 0, 0.6), ...[1209, 697].map((hz) => ({ tone: 'sine', hz, length: 0.1, attack: 0.004, release: 0.03, volume: 0.5 }) as const)],
  },
  // The starter turns, the engine catches, purrs, is revved twice and rides away.
  摩托车发动: {
    room: 0.2,
    vary: 0,
    parts: [
      tick(900, 0, 0.8),
      { repeat: 5, every: 0.11, at: 0.1, parts: [{ tone: 'buzz', hz: [95, 140], dull: 2400, length: 0.1, attack: 0.02, release: 0.04, volume: 0.6 }, ...knock(900, 0, 0.15)] },
      {
        tone: 'buzz', hz: [62, 70, 66, 120, 70, 68, 150, 90, 130, 180, 210], dull: 1600, at: 0.65, length: 3.3, attack: 0.05, release: 0.9,
        volume: [0.22, 0.17, 0.17, 0.28, 0.17, 0.17, 0.28, 0.2, 0.28, 0.22, 0.05], swell: [17, 0.45],
      },
      // What a small speaker has of an engine: its valves and its exhaust.
      { noise: 'band', hz: [700, 760, 1050, 780, 1150, 950, 1300], narrow: 1.2, grit: 140, at: 0.65, length: 3.3, attack: 0.1, release: 1, swell: [17, 0.6], volume: [1, 0.9, 1.1, 0.5] },
    ],
  },
  // Tyres on wet tiles, and the springs give a little.
  刹车: {
    room: 0.3,
    volume: 0.6,
    parts: [
      { tone: 'buzz', hz: [130, 110, 60], dull: 700, length: 0.8, attack: 0.15, release: 0.3, volume: 0.4, swell: [18, 0.3] },
      { noise: 'band', hz: [1500, 1900, 1300], narrow: 5, at: 0.25, length: 0.5, attack: 0.1, release: 0.18, vibrato: [19, 0.03], volume: 0.5 },
      { noise: 'high', hz: 2600, length: 0.75, attack: 0.1, release: 0.3, volume: 0.3 },
      { tone: 'triangle', hz: [300, 420, 340], at: 0.78, ring: 0.18, volume: 0.3 },
    ],
  },
  // The engine catches, hums, and takes the car away.
  开出: {
    room: 0.3,
    vary: 0,
    parts: [
      { repeat: 3, every: 0.1, parts: [{ tone: 'buzz', hz: [110, 150], dull: 2200, length: 0.09, attack: 0.02, release: 0.04, volume: 0.5 }] },
      {
        tone: 'buzz', hz: [70, 88, 84, 110, 150, 120, 165, 200], dull: 1300, at: 0.32, length: 2.6, attack: 0.06, release: 1,
        volume: [0.22, 0.2, 0.22, 0.28, 0.22, 0.14, 0.05], swell: [19, 0.35],
      },
      { noise: 'band', hz: [650, 800, 1000, 1200], narrow: 1.1, grit: 160, at: 0.34, length: 2.55, attack: 0.1, release: 1.1, swell: [19, 0.5], volume: [0.8, 1, 0.4] },
    ],
  },
  // Two friendly notes at once, twice.
  汽车喇叭声: {
    room: 0.2,
    parts: [
      {
        repeat: 2, every: 0.2,
        parts: [
          { tone: 'buzz', hz: 392, dull: 1700, length: 0.17, attack: 0.012, release: 0.09 },
          { tone: 'buzz', hz: 494, dull: 1700, length: 0.17, attack: 0.012, release: 0.09, volume: 0.8 },
        ],
      },
      { tone: 'triangle', hz: 196, length: 0.5, attack: 0.02, release: 0.2, volume: 0.15 },
    ],
  },
} satisfies Record<string, Recipe>;

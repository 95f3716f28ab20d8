import type { Recipe } from '../../engine/sound/recipe';
import { air, knock, rubbed, scatter, tick } from './gestures';

/** Fingers and small tools at work. */
export const handwork = {
  // Something is picked out of a crack.
  抠: rubbed(960, { narrow: 2.2, grit: 140 }, scatter(24, 3.4, { bell: 3, hz: 880, ring: 0.03, stray: 0.3 }, 0.4)),
  // A spreader pushes a soft layer before it.
  推: rubbed(560, { narrow: 1.2, grit: 420 }),
  牙签: rubbed(1050, { narrow: 2.4, grit: 90 }, scatter(16, 3.4, { bell: 3, hz: 1000, ring: 0.02, stray: 0.3 }, 0.4)),
  涂指甲油: rubbed(700, { narrow: 1.6 }, air),
  梳子: rubbed(1050, { narrow: 1.8, grit: 70 }, { noise: 'band', hz: 800, volume: 0.2 }),
  // Soft dabs.
  粉扑: {
    loop: 2,
    strokes: 5,
    volume: 0.5,
    parts: [
      {
        repeat: 5,
        every: 0.4,
        loose: 0.1,
        parts: [
          { noise: 'band', hz: [700, 480], narrow: 0.9, attack: 0.015, ring: 0.12, stray: 0.15 },
          { tone: 'sine', hz: [560, 430], ring: 0.07, stray: 0.1, volume: 0.3 },
        ],
      },
    ],
  },
  铅笔涂: rubbed(1180, { narrow: 1.5, grit: 700 }, { noise: 'band', hz: 760, narrow: 1.2, swell: [8.8, 0.7], volume: 0.5 }),
  搅拌ban: rubbed(900, { narrow: 1.1, grit: 1500 }, scatter(10, 3.4, { bell: 2.7, hz: 1150, ring: 0.1, stray: 0.08 }, 0.3)),
  按压: {
    volume: 0.85,
    parts: [
      { noise: 'band', hz: [900, 500], narrow: 1, grit: 200, length: 0.3, attack: 0.1, release: 0.08, volume: 0.5 },
      ...knock(390, 0.28, 0.9),
    ],
  },
  // From the roll, until it is torn off.
  胶带: {
    volume: 0.7,
    parts: [
      { noise: 'band', hz: [800, 1500, 1800], narrow: 1.4, grit: 90, length: 0.8, attack: 0.06, release: 0.03 },
      { noise: 'band', hz: [1900, 1300], grit: 320, at: 0.86, length: 0.12, attack: 0.01, release: 0.03 },
    ],
  },
  // It creaks, and gives way.
  撬开: {
    room: 0.15,
    parts: [
      { tone: 'triangle', hz: [280, 330, 420, 390], length: 0.5, attack: 0.08, release: 0.06, vibrato: [31, 0.09], volume: [0.15, 0.35] },
      { noise: 'band', hz: 1100, grit: 60, length: 0.5, attack: 0.1, volume: 0.4 },
      ...knock(660, 0.52),
      tick(1200, 0.55, 0.4),
    ],
  },
  扎针1: {
    volume: 0.8,
    vary: 0.06,
    parts: [tick(1500, 0, 0.4), { noise: 'band', hz: [1200, 700], ring: 0.05 }, { tone: 'sine', hz: [620, 330], at: 0.03, ring: 0.09 }],
  },
  // A key of a keyboard is pressed home, and pulled off again.
  安键: { takes: 3, volume: 0.85, parts: [...knock(760, 0, 0.5), ...knock(540, 0.05)] },
  拆键: { takes: 3, volume: 0.85, parts: [{ tone: 'sine', hz: [420, 900], ring: 0.06, volume: 0.7 }, ...knock(820, 0.03, 0.8)] },
  // Something elastic is pulled long.
  拉扯: {
    takes: 2,
    volume: 0.75,
    parts: [
      { tone: 'triangle', hz: [300, 420, 620], length: 0.26, attack: 0.06, release: 0.05, vibrato: [28, 0.06], volume: 0.5 },
      { noise: 'band', hz: [700, 1400], narrow: 1.6, grit: 180, length: 0.26, attack: 0.06, release: 0.06 },
      { tone: 'sine', hz: [760, 420], at: 0.27, ring: 0.08 },
    ],
  },
  // A flake of dry skin.
  嘶皮: {
    takes: 2,
    volume: 0.65,
    parts: [
      { noise: 'band', hz: [1000, 1700], narrow: 1.6, grit: 260, length: 0.26, attack: 0.04, release: 0.03 },
      { tone: 'sine', hz: [620, 900], at: 0.25, ring: 0.05, volume: 0.5 },
    ],
  },
  // A strip of hot wax comes off, all at once.
  脱毛: {
    takes: 2,
    parts: [
      { noise: 'band', hz: [700, 1300, 2000], narrow: 0.9, grit: 300, length: 0.26, attack: 0.03, release: 0.02, volume: [0.5, 0.8, 1] },
      ...knock(640, 0.27, 0.8),
      { noise: 'band', hz: [1400, 700], at: 0.27, attack: 0.003, ring: 0.1 },
    ],
  },
  切指甲: {
    takes: 3,
    room: 0.1,
    parts: [{ noise: 'band', hz: 1500, narrow: 1.5, ring: 0.03, volume: 0.5 }, ...knock(820, 0.05), tick(1500, 0.05, 0.4)],
  },
  // A bow that beats cotton: twice, and once with the whole string.
  弹棉花1: { volume: 0.9, vary: 0, room: 0.2, parts: [{ pluck: 0.5, hz: 196, length: 0.6, ring: 0.8 }, ...knock(590, 0, 0.5)] },
  弹棉花2: {
    volume: 0.9,
    vary: 0,
    room: 0.2,
    parts: [
      { pluck: 0.35, hz: 294, length: 1, ring: 1.4 },
      { pluck: 0.6, hz: 147, length: 0.8, ring: 1, volume: 0.6 },
      ...knock(590, 0, 0.5),
    ],
  },
} satisfies Record<string, Recipe>;

import type { Noise, Recipe } from '../../engine/sound/recipe';
import { bubble, knock, rubbed, scatter, tick } from './gestures';

/** Of skin, horn or hair. */
const crumb: Noise = { noise: 'band', hz: 1500, ring: 0.02, stray: 0.4 };

/** Hooves, beards and fur are put in order. */
export const grooming = {
  // A big animal, far down, that slides up and sinks again.
  牛叫: {
    room: 0.3,
    vary: 0.04,
    parts: [
      {
        voice: 'mmuoouu', hz: [150, 172, 205, 210, 196, 150], length: 1.25, attack: 0.12, release: 0.3,
        vibrato: [5.5, 0.014], breath: 0.1,
      },
      { tone: 'buzz', hz: [75, 86, 102, 105, 98, 75], dull: 420, length: 1.2, attack: 0.15, release: 0.3, volume: 0.25 },
    ],
  },
  打磨: {
    loop: 1.5,
    volume: 0.5,
    parts: [
      { tone: 'buzz', hz: 172, dull: 1500, volume: 0.35, swell: [6, 0.3] },
      { noise: 'band', hz: [1200, 1800, 1200], grit: 620, swell: [3, 0.4] },
      { noise: 'high', hz: 3800, grit: 900, volume: 0.25, swell: [3, 0.5] },
    ],
  },
  修脚刀: rubbed(1000, { narrow: 1.6, grit: 900 }, scatter(20, 3.4, crumb, 0.5)),
  // Over hard skin: dry and short.
  刮刀: rubbed(880, { narrow: 1.6, grit: 900 }, scatter(36, 3.4, { ...crumb, hz: 1900 }, 0.35)),
  // It creaks, and comes a little.
  拔钉子: {
    takes: 2,
    parts: [
      { tone: 'triangle', hz: [260, 340, 520], length: 0.26, attack: 0.04, release: 0.04, vibrato: [38, 0.1], volume: [0.2, 0.6] },
      { tone: 'sine', hz: [420, 1250], at: 0.26, ring: 0.1 },
      tick(1900, 0.27, 0.8),
    ],
  },
  绷带: {
    volume: 0.8,
    parts: [
      { repeat: 3, every: 0.16, climb: 1.1, parts: [{ noise: 'band', hz: [900, 1900], grit: 700, length: 0.15, attack: 0.05, release: 0.05 }] },
      { tone: 'sine', hz: [520, 780], at: 0.5, ring: 0.16, volume: 0.6 },
    ],
  },
  创口贴: {
    takes: 2,
    volume: 0.8,
    parts: [
      { noise: 'band', hz: [1500, 2900], grit: 480, length: 0.13, attack: 0.02, release: 0.03, volume: 0.6 },
      { tone: 'sine', hz: [700, 420], at: 0.15, ring: 0.07 },
      { bell: 4, hz: 1568, bright: 0.3, at: 0.18, ring: 0.25, volume: 0.25 },
    ],
  },
  电动剃须刀: {
    loop: 1,
    volume: 0.45,
    parts: [
      { tone: 'buzz', hz: 148, dull: 1600, swell: [11, 0.25], volume: 0.35 },
      { noise: 'band', hz: 1150, narrow: 1.4, grit: 296, volume: 0.9 },
      scatter(26, 1, { noise: 'band', hz: 1900, ring: 0.012, stray: 0.3 }, 0.5),
    ],
  },
  刮胡: rubbed(1150, { narrow: 1.7, grit: 950 }, scatter(60, 3.4, { ...crumb, hz: 1700 }, 0.25)),
  擦脸: rubbed(680, { narrow: 1.2, grit: 380 }),
  擦干: rubbed(740, { narrow: 1, grit: 300 }),
  涂洗面奶: rubbed(620, { narrow: 1.4 }, scatter(74, 3.4, { ...bubble, hz: [800, 1200, 1700], ring: 0.035 }, 0.5)),
  刷猫: rubbed(980, { narrow: 1.3, grit: 800 }, scatter(80, 3.4, bubble, 0.3)),
  // A squeeze, and a dollop.
  挤沐浴: {
    takes: 2,
    volume: 0.8,
    parts: [
      { noise: 'band', hz: [500, 1300], narrow: 2, grit: 300, length: 0.16, attack: 0.05, release: 0.05, volume: 0.6 },
      { tone: 'sine', hz: [260, 480, 760], at: 0.14, ring: 0.12 },
      { tone: 'sine', hz: [640, 380], at: 0.36, ring: 0.09, volume: 0.6 },
    ],
  },
  橡皮小鸭: {
    vary: 0.05,
    volume: 0.8,
    parts: [
      { tone: 'triangle', hz: [900, 1480, 1420], length: 0.13, attack: 0.02, release: 0.03, vibrato: [40, 0.03] },
      { tone: 'triangle', hz: [1250, 820], at: 0.17, length: 0.12, attack: 0.02, release: 0.05, vibrato: [40, 0.03], volume: 0.7 },
      ...knock(700, 0, 0.2),
    ],
  },
} satisfies Record<string, Recipe>;

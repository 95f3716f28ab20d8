import type { Noise, Recipe } from '../../engine/sound/recipe';
import { bubble, knock, rub, scatter, tick } from './gestures';

const towel: Noise & { hz: readonly number[] } = {
  noise: 'band', hz: [500, 1050, 700], grit: 380, length: 0.34, attack: 0.13, release: 0.16, stray: 0.06,
};
/** A blade on skin or horn. */
const blade: Noise & { hz: readonly number[] } = {
  noise: 'band', hz: [2100, 3300, 2700], narrow: 1.6, grit: 950, length: 0.28, attack: 0.06, release: 0.1, stray: 0.06,
};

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
  修脚刀: {
    loop: 1.3,
    volume: 0.5,
    parts: [rub(2, 0.65, { ...blade, hz: [1100, 2000, 1600] }), scatter(8, 1.3, { noise: 'band', hz: 1500, ring: 0.02, stray: 0.4 }, 0.5)],
  },
  // Over hard skin: dry and short.
  刮刀: {
    loop: 1.1,
    volume: 0.5,
    parts: [rub(2, 0.55, { ...blade, hz: [900, 1500, 1200] }), scatter(12, 1.1, { noise: 'band', hz: 2100, ring: 0.015, stray: 0.4 }, 0.4)],
  },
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
    volume: 0.5,
    parts: [
      { tone: 'buzz', hz: 148, dull: 1600, swell: [11, 0.25] },
      { noise: 'band', hz: 2600, grit: 296, volume: 0.5 },
      scatter(26, 1, { noise: 'band', hz: 3400, ring: 0.012, stray: 0.3 }, 0.5),
    ],
  },
  刮胡: { loop: 1.2, volume: 0.5, parts: [rub(2, 0.6, blade)] },
  擦脸: { loop: 1.3, volume: 0.5, parts: [rub(2, 0.65, towel)] },
  擦干: { loop: 1.1, volume: 0.55, parts: [rub(3, 0.36, { ...towel, length: 0.2, attack: 0.07, release: 0.1 })] },
  涂洗面奶: {
    loop: 1.4,
    volume: 0.5,
    parts: [
      rub(2, 0.7, { noise: 'band', hz: [500, 900, 650], narrow: 1.4, length: 0.4, attack: 0.16, release: 0.2 }),
      scatter(30, 1.4, { ...bubble, hz: [800, 1200, 1700], ring: 0.035 }, 0.5),
    ],
  },
  刷猫: {
    loop: 1.4,
    volume: 0.5,
    parts: [
      rub(2, 0.7, { noise: 'band', hz: [1000, 1900, 1500], grit: 800, length: 0.3, attack: 0.1, release: 0.14 }),
      scatter(34, 1.4, bubble, 0.3),
    ],
  },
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

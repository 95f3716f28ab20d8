import type { Noise, Part, Recipe } from '../../engine/sound/recipe';
import { rub, scatter, tick } from './gestures';

/** One stroke of each: the finer its grain and the higher its pitch, the harder what rubs. */
const strokes = {
  finger: { noise: 'band', hz: [600, 1150, 800], narrow: 1.5, length: 0.36, attack: 0.15, release: 0.18, stray: 0.05 },
  towel: { noise: 'band', hz: [650, 1300, 900], grit: 500, length: 0.3, attack: 0.11, release: 0.14, stray: 0.06 },
  brush: { noise: 'band', hz: [1500, 2700, 2200], grit: 1100, length: 0.15, attack: 0.035, release: 0.07, stray: 0.05 },
  small: { noise: 'band', hz: [2600, 4200, 3600], grit: 1400, length: 0.1, attack: 0.03, release: 0.05, stray: 0.06 },
} as const;

/** A rubber blade that sings on wet glass. */
const squeegee = (at: number, hz: readonly number[]): Part[] => [
  {
    tone: 'triangle', hz, at, length: 0.5, attack: 0.08, release: 0.12, vibrato: [29, 0.03], volume: [0.08, 0.35, 0.2],
  },
  { noise: 'band', hz: [1500, 2600], at, length: 0.55, attack: 0.1, release: 0.2 },
];

export const cleaning = {
  // Two strokes of a broom, the second one harder.
  清扫: {
    takes: 2,
    volume: 0.9,
    parts: [
      { noise: 'band', hz: [1100, 2600, 1800], grit: 420, length: 0.26, attack: 0.08, release: 0.14, volume: 0.6 },
      { noise: 'band', hz: [1000, 3200, 1500], grit: 420, at: 0.3, length: 0.4, attack: 0.09, release: 0.24 },
      { noise: 'low', hz: 700, at: 0.32, length: 0.25, attack: 0.06, release: 0.15, volume: 0.4 },
    ],
  },
  酒精棉: { loop: 1, volume: 0.45, parts: [rub(2, 0.5, strokes.towel), { noise: 'band', hz: [3200, 4200, 3200], volume: 0.12 }] },
  搽拭纸: { loop: 0.9, volume: 0.45, parts: [{ repeat: 2, every: 0.45, parts: [scrape([2600, 3600, 2900], 0.28)] }] },
  粘纸: { volume: 0.6, parts: [tick(900, 0, 0.3), { noise: 'band', hz: [1200, 3800], at: 0.12, length: 0.22, attack: 0.02, release: 0.08 }] },
  刮: { loop: 1.2, volume: 0.5, parts: [{ repeat: 2, every: 0.6, parts: [scrape([1500, 2400, 1900], 0.4)] }] },
  毛巾擦: {
    loop: 1.2,
    volume: 0.55,
    parts: [rub(2, 0.6, strokes.towel)],
  },
  // A wet cloth squeaks on tiles, and sometimes a bubble bursts.
  抹布: {
    loop: 1.2,
    volume: 0.5,
    parts: [
      rub(2, 0.6, { ...strokes.towel, hz: [900, 1700, 1300], grit: 260 }),
      { tone: 'sine', hz: [880, 1180, 1020], at: 0.18, length: 0.16, attack: 0.05, release: 0.08, volume: 0.08 },
      scatter(8, 1.2, { tone: 'sine', hz: [520, 980], ring: 0.04, stray: 0.4 }, 0.2),
    ],
  },
  清洁刷: {
    loop: 1.2,
    volume: 0.55,
    parts: [
      rub(4, 0.3, strokes.brush),
      scatter(16, 1.2, { tone: 'sine', hz: [800, 1500], ring: 0.04, stray: 0.4 }, 0.15),
    ],
  },
  磨砂纸: {
    loop: 1.6,
    volume: 0.5,
    parts: [rub(4, 0.4, { ...strokes.brush, hz: [1400, 2100, 1700], grit: 420 }), rub(2, 0.8, { ...strokes.towel, hz: [500, 800, 600], grit: 120 })],
  },
  // A pump gives a squirt, and that foams.
  挤清理液: {
    takes: 2,
    volume: 0.7,
    parts: [
      { noise: 'band', hz: [800, 1500], narrow: 2, length: 0.12, attack: 0.03, release: 0.05, volume: 0.6 },
      { tone: 'sine', hz: [340, 620], at: 0.06, ring: 0.09, stray: 0.08 },
      scatter(22, 0.6, { tone: 'sine', hz: [900, 1700], ring: 0.03, stray: 0.4 }, [0.2, 0.1, 0]),
    ],
  },
  小刷子: {
    loop: 1,
    volume: 0.5,
    parts: [rub(5, 0.2, strokes.small)],
  },
  // Steel on steel, in small circles.
  大刷子: {
    loop: 0.9,
    volume: 0.5,
    parts: [rub(3, 0.3, strokes.brush), scatter(14, 0.9, { bell: 1.4, hz: 2300, ring: 0.03, stray: 0.3 }, 0.12)],
  },
  鸡毛掸子: {
    loop: 1.2,
    volume: 0.5,
    parts: [rub(2, 0.6, { ...strokes.finger, hz: [1500, 2600, 1900], grit: 500 })],
  },
  刮黑头: {
    loop: 1.2,
    volume: 0.5,
    parts: [
      {
        repeat: 3, every: 0.4,
        parts: [scrape([1700, 2500, 3000], 0.24), { bell: 3, hz: 950, at: 0.22, ring: 0.05, volume: 0.25, stray: 0.1 }],
      },
    ],
  },
  螺丝刀: {
    loop: 0.8,
    volume: 0.5,
    parts: [{ repeat: 4, every: 0.2, parts: [tick(1800, 0, 0.25), scrape([900, 1500], 0.12)] }],
  },
  铲子: {
    loop: 1.1,
    volume: 0.6,
    parts: [
      { repeat: 2, every: 0.55, parts: [scrape([1100, 1900, 1500], 0.3), tick(1350, 0, 0.2)] },
      scatter(9, 1.1, { bell: 3, hz: 800, ring: 0.04, stray: 0.4 }, 0.3),
    ],
  },
  刮水器: { loop: 1.4, volume: 0.5, parts: [...squeegee(0, [620, 780, 900]), ...squeegee(0.7, [850, 720, 580])] },
  涂抹保湿霜: {
    loop: 1.4,
    volume: 0.5,
    parts: [rub(2, 0.7, strokes.finger), scatter(8, 1.4, { tone: 'sine', hz: [420, 780], ring: 0.06, stray: 0.3 }, 0.12)],
  },
  护脚膏: {
    takes: 2,
    volume: 0.6,
    parts: [rub(2, 0.66, strokes.finger), scatter(7, 1.2, { tone: 'sine', hz: [360, 700], ring: 0.07, stray: 0.3 }, 0.25)],
  },
} satisfies Record<string, Recipe>;

function scrape(hz: readonly number[], length: number): Noise {
  return { noise: 'band', hz, narrow: 2, grit: 800, length, attack: 0.05, release: 0.09, stray: 0.08 };
}

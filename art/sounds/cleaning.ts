import type { Noise, Part, Recipe } from '../../engine/sound/recipe';
import { air, rub, rubbed, scatter, tick } from './gestures';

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
  { noise: 'band', hz: [1000, 1600], narrow: 1.3, at, length: 0.75, attack: 0.15, release: 0.25, volume: 0.8 },
];

export const cleaning = {
  // Two strokes of a broom, the second one harder.
  清扫: {
    takes: 2,
    volume: 0.9,
    parts: [
      { noise: 'band', hz: [900, 1800, 1300], grit: 420, length: 0.26, attack: 0.08, release: 0.14, volume: 0.6 },
      { noise: 'band', hz: [850, 2100, 1150], grit: 420, at: 0.3, length: 0.4, attack: 0.09, release: 0.24 },
      { noise: 'low', hz: 700, at: 0.32, length: 0.25, attack: 0.06, release: 0.15, volume: 0.4 },
    ],
  },
  酒精棉: rubbed(820, { narrow: 1.3, grit: 420 }, air),
  搽拭纸: rubbed(1150, { narrow: 1.5, grit: 360 }, air),
  粘纸: { volume: 0.6, parts: [tick(900, 0, 0.3), { noise: 'band', hz: [1200, 3800], at: 0.12, length: 0.22, attack: 0.02, release: 0.08 }] },
  刮: rubbed(1050, { narrow: 2, grit: 620 }, { noise: 'band', hz: 640, narrow: 3, grit: 300, volume: 0.3 }),
  毛巾擦: rubbed(760, { narrow: 1.1, grit: 480 }),
  // A wet cloth squeaks on tiles, and sometimes a bubble bursts.
  抹布: rubbed(
    820,
    { narrow: 1.1, grit: 260 },
    { tone: 'sine', hz: [880, 1180, 1020], at: 0.6, length: 0.16, attack: 0.05, release: 0.08, volume: 0.08 },
    { tone: 'sine', hz: [760, 940, 1120], at: 2.4, length: 0.2, attack: 0.06, release: 0.09, volume: 0.06 },
    scatter(20, 3.4, { tone: 'sine', hz: [520, 980], ring: 0.04, stray: 0.4 }, 0.2),
  ),
  清洁刷: rubbed(1080, { narrow: 1.5, grit: 900 }, scatter(40, 3.4, { tone: 'sine', hz: [700, 1300], ring: 0.04, stray: 0.4 }, 0.15)),
  磨砂纸: rubbed(900, { narrow: 1.4, grit: 420 }, { noise: 'band', hz: 560, grit: 120, volume: 0.4 }),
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
  小刷子: rubbed(1280, { narrow: 1.7, grit: 1300 }),
  // Steel on steel, in small circles.
  大刷子: rubbed(1150, { narrow: 1.6, grit: 620 }, scatter(44, 3.4, { bell: 1.4, hz: 1500, ring: 0.03, stray: 0.3 }, 0.1)),
  鸡毛掸子: rubbed(900, { narrow: 1.5, grit: 180 }, air),
  刮黑头: rubbed(1120, { narrow: 1.9, grit: 700 }, scatter(9, 3.4, { bell: 3, hz: 820, ring: 0.05, stray: 0.12 }, 0.25)),
  螺丝刀: {
    loop: 0.8,
    volume: 0.5,
    parts: [{ repeat: 4, every: 0.2, parts: [tick(1800, 0, 0.25), scrape([900, 1500], 0.12)] }],
  },
  铲子: rubbed(
    900,
    { narrow: 1.7, grit: 700 },
    scatter(26, 3.4, { bell: 3, hz: 800, ring: 0.04, stray: 0.4 }, 0.3),
    scatter(5, 3.4, { bell: 1.4, hz: 1250, bright: 0.7, ring: 0.06 }, 0.15),
  ),
  刮水器: {
    loop: 3.4,
    strokes: 4,
    volume: 0.45,
    parts: [
      ...squeegee(0, [560, 720, 820]), ...squeegee(0.85, [800, 690, 560]),
      ...squeegee(1.7, [520, 640, 900]), ...squeegee(2.55, [700, 760, 500]),
    ],
  },
  涂抹保湿霜: rubbed(640, { narrow: 1.4 }, scatter(20, 3.4, { tone: 'sine', hz: [420, 780], ring: 0.06, stray: 0.3 }, 0.12)),
  涂抹膏体: rubbed(540, { narrow: 1.2 }, scatter(14, 3.4, { tone: 'sine', hz: [300, 540], ring: 0.09, stray: 0.3 }, 0.16)),
  涂抹液体: rubbed(780, { narrow: 1.6 }, scatter(24, 3.4, { tone: 'sine', hz: [560, 980], ring: 0.05, stray: 0.3 }, 0.12)),
  橄榄油: rubbed(690, { narrow: 2 }, scatter(9, 3.4, { tone: 'sine', hz: [640, 480], ring: 0.12, stray: 0.2 }, 0.12)),
  护脚膏: {
    takes: 2,
    volume: 0.6,
    parts: [rub(2, 0.66, strokes.finger), scatter(7, 1.2, { tone: 'sine', hz: [360, 700], ring: 0.07, stray: 0.3 }, 0.25)],
  },
} satisfies Record<string, Recipe>;

function scrape(hz: readonly number[], length: number): Noise {
  return { noise: 'band', hz, narrow: 2, grit: 800, length, attack: 0.05, release: 0.09, stray: 0.08 };
}

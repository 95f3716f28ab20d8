import type { Step } from '../course/step';
import type { carpetMap } from './carpet-map';

/** What soaks the carpet: how much of it has to be wet, and which foam comes of it. */
const soaps = {
  清洁剂_7: { cells: 84, foam: { type: 1, scale: 0.8 } },
  洒水壶_5: { cells: 80, foam: { type: 3, scale: 0.6 } },
  滚轮打沫机_8: { cells: 90, foam: { type: 5, scale: 0.9 } },
  杀菌药水_10: { cells: 80, foam: { type: 6, scale: 0.8 } },
  花洒_11: { cells: 80, foam: { type: 10, scale: 0.7 } },
} as const;

/** What scrubs it: "ticket7" has nothing to show, it only measures. */
const scrubs = {
  打磨机_9: 2,
  清洁刷_6: 4,
} as const;

/** What takes foam, water and dirt away. */
const rinses = {
  刮水器_3: { stamp: { width: 360, height: 150 } },
  水枪_4: {},
  小水枪_1: {},
} as const;

/** How much the water of a wash shows, from the first to the last one. */
const MURKY = [255, 180, 120, 40];

/** One layer of dirt: soaked, scrubbed and rinsed off. `turn` is its number, from 0. */
export const wash = (
  turn: number,
  dirt: string,
  soap: keyof typeof soaps,
  scrub: keyof typeof scrubs,
  rinse: keyof typeof rinses,
  foam?: number,
): Step<carpetMap>[] => [
  { tool: soap, paints: 'ticket5', lays: [soap], ...soaps[soap] },
  { tool: scrub, wipes: 'ticket7', ends: 'stays', cells: 90, foam: foam ?? scrubs[scrub], lays: [scrub] },
  {
    tool: rinse,
    wipes: dirt,
    along: ['ticket5', 'ticket6'],
    cells: 95,
    lays: [rinse],
    ...rinses[rinse],
    before: (map) => (map.murk = MURKY[Math.min(turn, MURKY.length - 1)]!),
  },
];

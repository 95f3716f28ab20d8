import { picture, type NodeRef } from '../../../engine';
import type { Thing } from '../../gameform/storage/things';
import { Dish, level55PutItem } from './items';
import { pegs, worktop } from './sizes';

/** Everything comes out of the box. */
const lies = [0, 0] as const;

/** The middles of the worktops, and of the stove. */
export const tops = [-264, 4, 588] as const;
export const stove = 848;
/** Of the rails: the gold one over the dishes, the other over the stove. */
const rails = { gold: -264, teal: 800, y: 240 };
const hooks = [-86, 0, 86];

const onTop = (x: number, height: number): [number, number] => [x, worktop + height / 2];
const usual = { item: level55PutItem, lies, fixed: true } as const;
const thing = (name: string, shows: string, place: readonly [number, number]): Thing => ({ ...usual, name, shows, place });

const worktops = [
  thing('台面1', 'marbleTop', [tops[0], worktop - 21]),
  thing('台面2', 'stoneTop', [tops[1], worktop - 21]),
  thing('台面3', 'woodTop', [tops[2], worktop - 32]),
];
const railings = [thing('左杆子', 'goldRail', [rails.gold, rails.y]), thing('右杆子', 'tealRail', [rails.teal, rails.y])];
const rackBack = thing('碗架后', 'rackBack', onTop(tops[0], 112));
const rackFront = thing('碗架', 'rackFront', onTop(tops[0], 58));
const pegRail = thing('挂杆3', 'pegRail', [tops[1], rails.y]);

const fixtures = [...worktops, ...railings, rackBack];
/** What everything else needs. */
const fitted = fixtures.map(({ shows }): NodeRef => `#${shows}`);

/** Out of the box they lie on their backs, with what was eaten in them. */
const dish = (name: string, shows: string, leans: number, x: number, height: number): Thing => ({
  ...thing(name, shows, [tops[0] + x, worktop + 14 + height / 2]),
  item: Dish,
  leans,
  after: fitted,
  children: [picture('wuzi', { shows: `${shows}Left` })],
});
const plates = [-98, -62, -26].map((x) => dish('盘子', 'plate', 90, x, 106));
const bowls = [32, 88].map((x) => dish('碗1', 'bowl', 180, x, 50));

const pans = ['roundPan', 'squarePan', 'catPan', 'heartPan', 'flowerPan', 'ovalPan'].map((shows, index): Thing => {
  const rail = index < 3 ? rails.gold : rails.teal;
  return { ...thing(`锅${index + 1}`, shows, [rail + hooks[index % 3]!, rails.y - 82]), after: fitted };
});
const utensils = Object.entries({ 饭勺: 'paddle', 铲子: 'turner', 铲子2: 'scraper', 勺子: 'ladle', 打蛋器: 'whisk' }).map(
  ([name, shows], index): Thing => ({ ...thing(name, shows, [tops[1] + pegs[index]!, rails.y - 74]), after: ['#pegRail'] }),
);

/** In the order in which they stand behind each other. */
export const things: readonly Thing[] = [
  thing('qiangtie', 'sticker', [tops[2], 96]),
  ...worktops,
  ...railings,
  pegRail,
  rackBack,
  ...plates,
  ...bowls,
  rackFront,
  ...pans,
  ...utensils,
  thing('白锅身', 'whitePot', onTop(tops[1], 76)),
  { ...thing('白锅盖', 'whiteLid', [tops[1], worktop + 94]), after: ['#whitePot'] },
  thing('锅', 'stewPot', onTop(stove, 98)),
  { ...thing('锅盖', 'stewLid', [stove, worktop + 121]), after: ['#stewPot'] },
];

/** The kitchen itself, and what needs none of it. */
export const firstOut: readonly Thing[] = [...fixtures, rackFront, pegRail];
export const FIRST_OUT = firstOut.map(({ name }) => name!);

import { backOut, sineOut, to, type Node } from '../../../engine';
import { onThing, type Course, type Step } from '../../gameform/course/step';
import { within } from '../../gameform/items/fits';
import { reveal } from '../../gameform/level/moves';
import { BIN } from './bin';
import type { levelMap49 } from './map';

const sheen = { type: 1, scale: 0.3 };
const soak: Step = { tool: '清洁剂_5', paints: 'ticket7', cells: 55, foam: sheen };
const scrub: Step<levelMap49> = {
  tool: '清洁刷_9',
  wipes: 'ticket7',
  cells: 55,
  foam: { type: 4, scale: 0.42 },
  after: (map) => map.loosen(),
};
const scrape: Step = { tool: '刮水器_10', wipes: 'ticket4' };
const crust: Step = { tool: '铲子_2', wipes: 'ticket2' };
const spots: Step = { tool: '刷子_7', wipes: 'ticket5', cells: 55 };
const sponge: Step = { tool: '海绵擦_4', wipes: 'ticket4', along: 'ticket7' };
const rinse: Step = { tool: '水管_6', wipes: 'ticket6', cells: 45 };

const shelf = [soak, scrub, scrape, spots, rinse];
const drawer = [soak, sponge, rinse];
const box = [{ tool: '清洁剂_3', wipes: 'ticket4', foam: sheen }, { tool: '海绵擦_4', wipes: 'ticket5' }, rinse];

/** A gap, to say that it can be opened. */
const peek = (door: Node): void => {
  const shut = Math.sign(door.scaleX);
  door.run(to(0.2, { scaleX: shut * 0.8 }, sineOut), to(0.5, { scaleX: shut }, backOut));
};

/** A drawer shows how dirty it is only when it is out. */
const soil = (part: Node): void => {
  const dirt = part.need('dirt');
  if (!dirt.active) reveal(dirt, 0.2);
};

/** A fridge is emptied, taken apart, washed piece by piece and put together again. */
export const course: Course<levelMap49> = [
  {
    taps: ['门1', '门2', '门3', '门4'],
    does: (door, _, map) => map.open(door),
    beckons: peek,
    lays: [BIN, '铲子_2', '清洁剂_3', '海绵擦_4', null],
    after: (map) => map.opened(),
  },
  { together: [[{ placed: BIN }], [{ things: 'rubbishNode', after: (map) => map.emptied() }]] },
  { tool: '铲子_2', wipes: 'ticket2', brush: 100 },
  { off: ['隔板', '抽屉', '侧槽'], does: soil },
  // It lies behind the drawers of the freezer.
  { tool: '铲子_2', wipes: 'ticket3', brush: 100, early: (map) => map.isFreezer },
  { tool: '清洁剂_3', wipes: 'ticket4', brush: 180, foam: { type: 1, scale: 0.5 } },
  { tool: '海绵擦_4', wipes: 'ticket5', brush: 150, after: (map) => map.bringTub() },
  ...onThing('隔板_2', [soak, scrub, scrape, crust, rinse], ['清洁剂_5', '清洁刷_9', '刮水器_10', '铲子_2', '水管_6']),
  ...onThing('隔板_3', shelf, ['清洁剂_5', '清洁刷_9', '刮水器_10', '刷子_7', '水管_6']),
  ...onThing('隔板_4', shelf),
  ...onThing('隔板_5', shelf),
  ...onThing('抽屉_6', drawer, ['清洁剂_5', '海绵擦_4', null, '水管_6']),
  ...onThing('抽屉_7', drawer),
  ...onThing('侧槽_8', box, ['清洁剂_3', '海绵擦_4', null, '水管_6']),
  { on: 'wallNode', tool: '毛巾_8', wipes: 'ticket8', brush: 150, lays: ['毛巾_8'], before: (map) => map.clearTub() },
  {
    on: '冰箱_1',
    things: 'cleanParts',
    onto: '冰箱_1',
    as: { fits: within(80), goesHome: false },
    lays: [],
    before: ({ placesNode }) => (placesNode.active = true),
  },
];

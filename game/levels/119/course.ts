import { closeUp, oneByOne, onThing, type Course } from '../../gameform/course/step';
import { within } from '../../gameform/items/fits';
import { fade, liftOff, reveal } from '../../gameform/level/moves';
import type { levelMap119 } from './map';

/** A toilet is washed from outside, in its cistern and in its bowl, unblocked, and flushed. */
export const course: Course<levelMap119> = [
  ...oneByOne<levelMap119>(
    { tool: '清洁剂_1', paints: 'ticket1', brush: 130, shown: 70 },
    { tool: '刷子_2', wipes: 'ticket1', brush: 130, left: 20, foam: 0 },
    { tool: '花洒_3', wipes: 'ticket3', along: 'ticket2', brush: 130, left: 16, after: ({ lid }) => liftOff(lid) },
  ),
  ...closeUp<levelMap119>(
    '水箱',
    '水箱里',
    oneByOne(
      {
        things: '垃圾List',
        onto: 'binned',
        as: { swaps: true, fits: within(120), goesHome: true },
        before: (map) => map.bringBin(),
        after: (map) => map.drain(),
      },
      { tool: '清洁剂_1', paints: 'ticket4', brush: 130, shown: 70 },
      { tool: '刷子_2', wipes: 'ticket4', brush: 130, left: 20, foam: 0 },
      { tool: '花洒_3', wipes: 'ticket6', along: 'ticket5', brush: 130, left: 16, after: (map) => map.fillCistern() },
      { tool: '洁厕灵_4', fills: '蓝水' },
    ),
  ),
  ...onThing<levelMap119>(
    'roleNode',
    oneByOne(
      { tool: '洁厕灵_4', fills: '洁厕灵水', before: ({ lid }) => reveal(lid, 0.4) },
      {
        tool: '大刷子_5',
        wipes: 'ticket9',
        left: 30,
        after: ({ roleNode }) => fade(roleNode.need('洁厕灵水'), 0.5),
      },
      { tool: '马桶刷_6', at: '马桶范围', does: (_, pump, map) => map.pump(pump) },
      { tool: '铲子_7', wipes: 'ticket11', brush: 110 },
      { tool: '清洁剂_1', paints: 'ticket12', brush: 130, shown: 70 },
      { tool: '抹布_8', wipes: 'ticket12', along: 'ticket13', brush: 130, left: 25 },
      { lays: [], taps: '冲洗按钮', does: (_, __, map) => map.flush() },
    ),
  ),
];

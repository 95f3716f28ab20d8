import { closeUp, onThing, type Course } from '../../gameform/course/step';
import { within } from '../../gameform/items/fits';
import type { levelMap119 } from './map';

const SPRAYED = { brush: 240, shown: 75 };
const SCRUBBED = { brush: 240, foam: 0 } as const;
const RINSED = { brush: 240, left: 12 };

/** The last place is kept for what the cistern asks for. */
const lying = ['清洁剂_1', '刷子_2', '花洒_3', '大刷子_5', '马桶刷_6', '铲子_7', '抹布_8'];

/** A toilet is washed from outside, in its cistern and in its bowl, unblocked, and flushed. */
export const course: Course<levelMap119> = [
  { lays: [...lying, null], tool: '清洁剂_1', paints: 'ticket1', ...SPRAYED },
  { tool: '刷子_2', wipes: 'ticket1', ...SCRUBBED },
  { tool: '花洒_3', wipes: 'ticket3', along: 'ticket2', ...RINSED, after: (map) => map.openCistern() },
  ...closeUp<levelMap119>('水箱', '水箱里', [
    {
      things: '垃圾List',
      zooms: [1.5, 1.5],
      onto: 'binned',
      as: { swaps: true, fits: within(120), goesHome: false },
      // It has just done its work, and hangs over the water still.
      harmless: ['花洒_3'],
      before: (map) => map.bringBin(),
      after: (map) => map.drain(),
    },
    { tool: '清洁剂_1', paints: 'ticket4', ...SPRAYED },
    { tool: '刷子_2', wipes: 'ticket4', ...SCRUBBED },
    { tool: '花洒_3', wipes: 'ticket6', along: 'ticket5', ...RINSED, after: (map) => map.fillCistern() },
    { lays: [...lying, '洁厕灵_4'], tool: '洁厕灵_4', fills: '蓝水' },
  ]),
  ...onThing<levelMap119>('roleNode', [
    { tool: '洁厕灵_4', fills: '洁厕灵水', before: (map) => map.shutCistern() },
    { tool: '大刷子_5', paints: 'ticket8', along: '洁厕灵水', shown: 90 },
    { tool: '花洒_3', wipes: 'ticket9', along: 'ticket8', brush: 150, left: 12 },
    { tool: '马桶刷_6', at: '马桶范围', does: (_, pump, map) => map.pump(pump), after: (map) => map.free() },
    { tool: '铲子_7', wipes: 'ticket11', left: 12, brush: 150 },
    { tool: '清洁剂_1', paints: 'ticket12', ...SPRAYED },
    { tool: '抹布_8', wipes: 'ticket12', along: 'ticket13', brush: 240, left: 25 },
    { lays: [], taps: '冲洗按钮', does: (_, __, map) => map.endAfter(map.flush()) },
  ]),
];

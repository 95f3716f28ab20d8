import { within } from '../../gameform/items/fits';
import { showHome } from '../../gameform/items/show-home';
import type { Course } from '../../gameform/course/step';
import { reveal } from '../../gameform/level/moves';
import type { levelMap75 } from './map';

/** A week with twenty-four children is combed, washed and blown out of her hair. */
export const course: Course<levelMap75> = [
  {
    things: 'list3',
    onto: '首饰盒_1',
    as: { swaps: true, fits: within(110) },
    beckons: showHome,
    lit: true,
    lays: ['镊子_2', '梳子_3', '洗发水_4', '刷子_5', null, '毛巾_7'],
    after: (map) => map.clearBox(),
  },
  { tool: '镊子_2', takes: '口香糖', guards: 'list2', lays: ['镊子_2', '梳子_3', '洗发水_4', '刷子_5', '花洒_6', '毛巾_7'] },
  { tool: '梳子_3', wipes: 'ticket6', left: 25, after: (map) => map.untangle() },
  { tool: '花洒_6', paints: 'ticket5_1', shown: 75 },
  { tool: '洗发水_4', touches: '沐浴露液体', guards: 'ticket5', does: (gel) => reveal(gel, 0.3), atRelease: true },
  { tool: '刷子_5', paints: 'ticket5', shown: 75, covers: '沐浴露液体' },
  { tool: '花洒_6', paints: 'ticket3', shown: 75, along: 'lather', covers: 'ticket5', after: (map) => map.rinse() },
  { tool: '毛巾_7', paints: 'ticket2', shown: 75, covers: 'ticket3', after: (map) => map.letHang() },
  { tool: '镊子_2', takes: '星星', guards: 'list1', lays: ['镊子_2', '吹风机_8'] },
  { tool: '吹风机_8', touches: 'ticket1', stay: 2, lays: [null, '吹风机_8'] },
  {
    things: '首饰盒_9',
    onto: 'list4',
    times: 1,
    as: { swaps: true, showsPlace: true, fits: within(50) },
    lays: [],
    before: (map) => map.bringJewels(),
  },
];

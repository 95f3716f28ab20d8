import type { Course } from '../../gameform/course/step';
import { chop, inColumns, kindle, lay, roast } from './cooking';
import type { levelMap102 } from './map';

/** Grubs come out of a bamboo stalk, are washed with salt, threaded, grilled and seasoned. */
export const course: Course<levelMap102> = [
  { tool: '刀', at: '刀1', does: chop, lays: ['刀'] },
  { tool: '夹子', takes: '竹虫', into: '瓦片/target', does: lay, atRelease: true, lays: ['夹子'], before: (map) => map.bringTile() },
  { tool: '洗衣粉', paints: '洗衣粉ticket', lays: ['洗衣粉'], before: (map) => map.clearTable(), after: (map) => map.clean() },
  { tool: '水管', wipes: '洗衣粉ticket', left: 20, lays: ['水管'] },
  {
    things: 'part1/瓦片/chongNode',
    onto: 'part1/places',
    times: 16,
    as: { swaps: true, fits: inColumns },
    lays: [],
    before: (map) => map.bringSkewers(),
  },
  { tool: '火柴', on: 'part3', dips: '火柴盒', at: '锅/柴火', does: kindle, lays: ['火柴'] },
  { things: 'kebabs', onto: 'rack', as: { swaps: true, fits: inColumns, then: roast }, lays: [] },
  { tool: '孜然', paints: '孜然ticket', lays: ['孜然'] },
  { tool: '辣椒', paints: '辣椒ticket', lays: ['辣椒'] },
];

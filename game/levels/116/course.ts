import { within } from '../../gameform/items/fits';
import { closeUp, oneByOne, onThing, type Course } from '../../gameform/course/step';
import { fade } from '../../gameform/level/moves';
import { liftPaper } from './handwork';
import type { levelMap116 } from './map';

const back = '相册背拆_2';

/** An old painting is taken out of its frame, mended from behind, and cleaned until one sees its colours. */
export const course: Course<levelMap116> = [
  ...oneByOne<levelMap116>(
    { tool: '鸡毛禅_1', wipes: 'ticket1' },
    { off: '脏画框' },
    { off: '画框脏', on: back, through: 'turn' },
    { tool: '刷灰刷_2', wipes: 'ticket1' },
    ...['patch3', 'patch2', 'patch1'].map((patch) => ({ tool: '刀_3', at: patch, does: liftPaper })),
    {
      tool: '热水_4',
      paints: 'ticket2',
      shown: 92,
      after: ({ roleNode }) => ['ticket2', '干胶'].forEach((one) => fade(roleNode.need(one))),
    },
    { tool: '刀_3', wipes: 'ticket3', brush: 120 },
  ),
  ...closeUp<levelMap116>(
    '破损小',
    '破损大',
    oneByOne<levelMap116>(
      { tool: '胶水_5', paints: 'ticket4', shown: 90, brush: 110, zooms: [3, 1.5] },
      {
        tool: '刷水胶刷_6',
        paints: 'ticket5',
        along: 'ticket4',
        covers: 'ticket4',
        shown: 90,
        after: (map) => map.forgetTear(),
      },
    ),
    ['胶水_5'],
  ),
  { things: 'boards', onto: '背面修复好', area: back, as: { swaps: true, fits: within(110), goesHome: false }, on: back, lays: [] },
  ...onThing<levelMap116>(
    '相册洗_3',
    oneByOne<levelMap116>(
      { tool: '油瓶_7', paints: 'ticket6', cells: 85, through: 'turn' },
      { tool: '棉花_8', wipes: 'ticket7', along: 'ticket6', cells: 85 },
      { tool: '刷水胶刷_9', wipes: 'ticket8', cells: 85 },
      { tool: '清漆_10', paints: 'ticket9', cells: 85 },
    ),
    ['油瓶_7'],
  ),
];

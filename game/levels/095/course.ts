import { oneByOne } from '../../gameform/course/step';
import { enter, leave } from '../../gameform/level/moves';
import type { levelMap95 } from './map';

/** A worn bag is cleaned, filled, sanded, polished and coloured anew. */
export const course = oneByOne<levelMap95>(
  { tool: '清洁剂', paints: '洗衣粉ticket' },
  { tool: '刷子', wipes: '洗衣粉ticket', foam: 0 },
  { tool: '酒精棉', wipes: 'ticket1', along: 'ticket8' },
  { tool: '棉签', wipes: 'ticket2', brush: 60 },
  {
    tool: '修复膏',
    dips: '../修复膏罐',
    paints: 'ticket3',
    before: ({ pot }) => enter(pot, 'bottom', { seconds: 0.5 }),
    after({ pot, cracks }) {
      leave(pot, 'bottom', { seconds: 0.5 });
      // They are full now, and stay so when the paste is sanded down.
      cracks.active = false;
    },
  },
  { tool: '磨砂', wipes: 'ticket5', along: ['ticket6', 'ticket3'] },
  { tool: '抛光刷', paints: 'ticket4', covers: 'ticket3' },
  { tool: '大刷子', paints: 'ticket7', along: 'ticket6', covers: 'ticket4' },
);

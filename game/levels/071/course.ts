import { within } from '../../gameform/items/fits';
import type { Course, Step } from '../../gameform/course/step';
import { fade } from '../../gameform/level/moves';
import type { levelMap71 } from './map';

/** A radish may also be let go on the body of what it goes into. */
const put = { swaps: true, fits: within(160) } as const;

/** A radish that was cut through is glued, sanded and painted, until nobody sees it. */
const mend = (radish: string, first: number): Step<levelMap71>[] => [
  {
    tool: '胶水',
    paints: `${radish}/胶水ticket${first}`,
    before: (map) => map.isShut(radish),
  },
  { tool: '磨砂纸', paints: `${radish}/磨砂纸ticket${first + 1}`, covers: `${radish}/胶水ticket${first}` },
  {
    tool: '毛笔',
    dips: `../shelf/颜料${first + 2}`,
    paints: `${radish}/毛笔ticket${first + 2}`,
    covers: `${radish}/磨砂纸ticket${first + 1}`,
    after: (map) => map.isMended(radish),
  },
];

/**
 * Money goes into a radish, that into another one, and that into a hole in the door, which has never been there. Glue may be
 * tried before a radish is shut: it comes next.
 */
export const course: Course<levelMap71> = [
  { things: 'forRed', onto: 'inRed', as: put, harmless: ['胶水'] },
  ...mend('red', 1),
  { things: 'forWhite', onto: 'inWhite', as: put, harmless: ['胶水'], after: ({ plan }) => fade(plan, 0.4) },
  ...mend('white', 4),
  { things: 'forDoor', onto: 'inDoor', as: put },
  { tool: '瓜子', paints: '瓜子ticket7' },
  { tool: '胶水', paints: '胶水ticket8' },
  { tool: '刮刀', paints: '刮刀ticket9', covers: '胶水ticket8' },
  { tool: '铲子', paints: '铲子ticket10', covers: '刮刀ticket9' },
  { tool: '毛笔', dips: '../shelf/颜料11', paints: '毛笔ticket11', covers: '铲子ticket10' },
  { tool: '铅笔', paints: '铅笔ticket12' },
];

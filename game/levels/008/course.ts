import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import type { Course, Step } from '../../gameform/course/step';
import type { levelMap8 } from './map';
import { snip } from './snip';

/** "ticket2" has nothing to show: it only measures how much of the paw a tool has been over. */
const coat: Step<levelMap8> = { paints: 'ticket2', cells: 50, brush: 100, ends: 'stays', guards: 'ticket1' };

/** A cat's paw is groomed: claws, hair, shampoo, water, cream. */
export const course: Course<levelMap8> = [
  { tool: '指甲', touches: '指甲1', does: snip },
  { tool: '剃毛刀', wipes: 'ticket1', cells: 90, brush: 50 },
  { tool: '香波', ...coat, after: (map) => map.limb.brighten() },
  { tool: '喷雾', ...coat, along: ['foam', 'dirt'], after: () => events.send(FrameworkEvent.SHOW_CAT_MATERIAL) },
  { tool: '护脚膏', ...coat, brush: 200, along: 'cream', after: (map) => map.creamed() },
];

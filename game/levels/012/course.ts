import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { fade } from '../../gameform/level/moves';
import { soakIn } from '../../gameform/care/skin';
import type { Course } from '../../gameform/course/step';
import type { levelMap12 } from './map';
import { pull } from './pull';

/** A cow's hoof is washed, ground and pared; then the nail comes out that has hurt her. */
export const course: Course<levelMap12> = [
  { tool: '水枪_1', wipes: 'ticket1', cells: 90, brush: 100 },
  { tool: '磨砂刀_2', wipes: 'ticket2', cells: 90, brush: 100 },
  { tool: '刮刀_3', paints: 'ticket3', cells: 90, covers: 'ticket4' },
  { tool: '钳子_4', touches: '拔', pace: 1, does: pull, guards: 'ticket1' },
  { tool: '消毒液_5', paints: 'ticket5', cells: 95, brush: 120, cell: 65, along: 'ticket3' },
  {
    tool: '药_6',
    paints: 'ticket6',
    cells: 90,
    brush: 120,
    cell: 65,
    foam: { type: 1, scale: 0.6 },
    ends: soakIn('sore'),
    after: (map) => {
      events.send(FrameworkEvent.HIDE_BUBBLE);
      fade(map.roleNode.need('ticket5'));
    },
  },
  { tool: '绑带_7', puts: '绑带' },
];

import { isOpen, squeeze } from '../../gameform/care/skin';
import { oneByOne } from '../../gameform/course/step';
import type { levelMap113 } from './map';

/** An armpit is washed, shaved, freed of its blackheads and cared for. */
export const course = oneByOne<levelMap113>(
  { tool: '沐浴露', paints: 'ticket1' },
  { tool: '海绵擦', paints: 'ticket2', along: 'ticket1' },
  { tool: '纸巾', wipes: 'ticket3', along: 'ticket2', left: 15 },
  { tool: '刮毛刀', wipes: 'ticket4', left: 15 },
  { tool: '剃毛刀', wipes: 'ticket5', left: 15, along: '洗衣粉ticket', after: (map) => map.breathe() },
  { tool: '圆针', touches: '大黑头', isRipe: (spot) => !isOpen(spot), does: squeeze, atRelease: true, pace: 0.2 },
  { tool: '棉签', paints: 'ticket6', after: (map) => map.soakIn('ticket6') },
  { tool: '喷雾', paints: 'ticket7', after: (map) => map.soakIn('ticket7') },
);

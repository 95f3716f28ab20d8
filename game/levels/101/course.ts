import { nearest } from '../../gameform/items/fits';
import { oneByOne } from '../../gameform/course/step';
import { fade } from '../../gameform/level/moves';
import { soakIn } from '../../gameform/care/skin';
import { rip, squeezeOut, zap } from './handwork';
import type { levelMap101 } from './map';

/** A leg is washed and waxed, the strips come off, and its skin is soothed until it is as smooth as it ever was. */
export const course = oneByOne<levelMap101>(
  { tool: '海绵擦_1', wipes: 'ticket2', cells: 68, foam: 0 },
  { tool: '指甲油瓶_2', paints: 'ticket3', shown: 92 },
  { things: 'strips', onto: 'roleNode', area: 'ticket3', as: { fits: nearest(150), goesHome: false } },
  { off: '蜡纸', does: rip, after: (map) => map.named('ticket3', 'ticket4').forEach((layer) => fade(layer, 0.6)) },
  { tool: '身体乳_3', touches: '身体乳', does: squeezeOut, atRelease: true },
  { tool: '刮刀_7', paints: 'ticket12', along: 'ticket13', shown: 90, ends: soakIn('ticket6') },
  { tool: '碘酒棒_4', paints: 'ticket8', shown: 92, ends: soakIn('ticket7') },
  { tool: '激光笔_5', touches: 'mole', pace: 0.5, does: zap, atRelease: true },
  { tool: '喷雾_6', wipes: 'ticket1', left: 12 },
);

import type { Course } from '../../gameform/course/step';
import { burst, crack, isLoose, knock } from './handwork';
import type { levelMap122 } from './map';

/** A handbag is broken out of the stone, dusted, washed and polished. */
export const course: Course<levelMap122> = [
  { tool: '大锤子_1', at: 'list0', does: burst },
  { tool: '铲子_3', touches: ['tight', 'lump'], isRipe: isLoose, does: knock, atRelease: true },
  { tool: '大刷子_5', wipes: 'ticket1' },
  { tool: '大锤子_1', at: '石头内', does: crack },
  { tool: '小锤子_4', touches: 'piece', guards: 'ticket2', pace: 0.08, does: knock, atRelease: true, after: (map) => map.free() },
  { tool: '小刷子_2', wipes: 'ticket2' },
  { tool: '清洁剂_6', paints: 'ticket3' },
  { tool: '海绵_7', paints: 'ticket4', covers: 'ticket3' },
  { tool: '海绵_8', wipes: 'ticket4', along: 'ticket5', left: 10 },
];

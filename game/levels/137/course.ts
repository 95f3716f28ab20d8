import type { Course } from '../../gameform/course/step';
import type { levelMap137 } from './map';

/** Cotton is fluffed, as often as the title wants; then it becomes a quilt, which is folded and tied up as a gift. */
export const course: Course<levelMap137> = [
  { done: 'fluffed', lays: [] },
  {
    tool: '纱网',
    at: '纱网ticket',
    on: 'map2',
    lays: ['纱网', '压纱器', '被套', '喜纸', '绳子'],
    does: (_layer, roll, map) => map.unrollNet(roll),
  },
  { tool: '压纱器', paints: '压好的棉被ticket', along: ['纱网ticket', '棉被ticket'], covers: '棉被ticket' },
  { tool: '被套', at: '被面', does: (_place, cover, map) => map.dress(cover) },
  { off: '套花棉被', before: (map) => map.invite(), after: (map) => map.spread() },
  { done: 'folded' },
  { tool: '喜纸', at: '贴喜纸', does: (_place, paper, map) => map.put('paper', paper) },
  { tool: '绳子', at: '绑绳棉被', does: (_place, rope, map) => map.put('cord', rope) },
];

import type { Course } from '../../gameform/course/step';
import type { levelMap137 } from './map';

const makes = ['纱网', '压纱器', '被套'];
const wraps = ['喜纸', '绳子'];

/** Cotton is fluffed, as often as the title wants; then it becomes a quilt, which is folded and tied up as a gift. */
export const course: Course<levelMap137> = [
  { done: 'fluffed', lays: [] },
  { tool: '纱网', at: '纱网ticket', on: 'map2', lays: makes, does: (_layer, _roll, map) => map.unrollNet() },
  { tool: '压纱器', paints: '压好的棉被ticket', along: ['纱网ticket', '棉被ticket'], covers: '棉被ticket' },
  { tool: '被套', at: '被面', does: (_place, _cloth, map) => map.dress() },
  { off: '套花棉被', lays: [], before: (map) => map.invite(), after: (map) => map.spread() },
  { done: 'folded' },
  { tool: '喜纸', at: '贴喜纸', lays: wraps, harmless: ['绳子'], does: (_place, _paper, map) => map.put('paper') },
  { tool: '绳子', at: '绑绳棉被', does: (_place, _rope, map) => map.put('cord') },
];

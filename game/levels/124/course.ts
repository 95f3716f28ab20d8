import type { Course } from '../../gameform/course/step';
import { crumple, plant, prise, snip } from './handwork';
import type { levelMap124 } from './map';

/** What cuts, sticks, prises or picks has no business anywhere on the brush out of its turn. */
const guards = 'neibu';

/** A brush is freed of hair, washed, opened, washed inside as well, and gets back the pins that it has lost. */
export const course: Course<levelMap124> = [
  { tool: '剪刀', touches: 'tangle', pace: 0.5, share: 0.42, does: snip, guards, atRelease: true },
  { tool: '胶带', takes: 'fuzz', grabs: crumple, heldUntil: 'letGo', guards, atRelease: true },
  { tool: '洗衣粉', paints: '洗衣粉ticket' },
  { tool: '海绵擦', paints: '香皂ticket', along: '洗衣粉ticket', covers: '洗衣粉ticket' },
  { tool: '抹布', wipes: '香皂ticket', along: 'ticket1' },
  { tool: '钩子', at: 'shuzimian', does: prise, guards, before: (map) => map.loosen() },
  { tool: '镊子', takes: 'dirt', heldUntil: 'out', guards, atRelease: true },
  { tool: '洗衣粉', paints: '洗衣粉1ticket' },
  { tool: '海绵擦', paints: '香皂1ticket', along: '洗衣粉1ticket', covers: '洗衣粉1ticket' },
  { tool: '抹布', wipes: '香皂1ticket', along: 'ticket6' },
  { tool: '刷子', wipes: 'ticket7', after: (map) => map.putTogether() },
  { tool: '镊子', takes: 'loose', brings: 'slot', inOrder: true, does: plant, lays: ['镊子'], atRelease: true },
];

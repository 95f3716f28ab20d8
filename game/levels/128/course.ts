import type { Course, Step } from '../../gameform/course/step';
import { reveal } from '../../gameform/level/moves';
import type { levelMap128 } from './map';

/** A tube fills all spots of its colour. */
const pipe = (tool: string, ...colours: string[]): Step<levelMap128> => ({
  tool,
  touches: colours,
  does: (swirl) => reveal(swirl, 0.3),
  atRelease: true,
});

/** Trinkets are tidied up, a phone case is creamed and adorned with them, and what is left becomes its strap. */
export const course: Course<levelMap128> = [
  { things: 'loose', onto: 'kept', as: { swaps: true }, lays: [] },
  {
    tool: '海绵',
    wipes: '酒精棉ticket',
    brush: 180,
    lays: ['海绵', '胶带', '白胶', '刮刀', '黄胶', '红胶', '棕胶', '双色胶'],
    before: (map) => map.putBoxAway(),
  },
  { tool: '胶带', at: '胶布', does: (strip, roll, map) => map.tape(strip, roll) },
  pipe('白胶', '奶油胶'),
  { tool: '刮刀', paints: '白胶1ticket', along: '白胶ticket', brush: 200, after: (map) => map.smearTape() },
  pipe('黄胶', '黄胶'),
  pipe('红胶', '红胶'),
  pipe('棕胶', '棕胶'),
  pipe('双色胶', '红胶1', '黄胶1'),
  { things: 'sweets', onto: 'spots', lays: [], before: (map) => map.openBox() },
  { off: '胶布', before: (map) => map.loosenTape() },
  { things: 'beads', onto: 'threaded', before: (map) => map.showCord() },
  { things: 'bracelet', onto: 'eyelet', before: (map) => map.tieUp() },
];

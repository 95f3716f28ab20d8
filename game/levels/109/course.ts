import { closeUp, oneByOne, onThing, type Course, type Step } from '../../gameform/course/step';
import type { levelMap109 } from './map';

/** Foam, something that rubs it in, and water. */
const wash = (scrubber: '刷子' | '海绵擦', suds: string): readonly Step[] => [
  { tool: '清洁剂', paints: 'ticket2' },
  { tool: scrubber, paints: suds, along: 'ticket2', covers: 'ticket2' },
  { tool: '水枪', wipes: suds, along: 'ticket1' },
];

/** After a storm a solar heater is unwrapped, taken apart, descaled inside and out, and put back into the sun. */
export const course: Course<levelMap109> = [
  { off: '帆布', lays: [] },
  { off: '水管斜' },
  { off: '水箱' },
  { off: '支架', after: (map) => map.calm() },
  ...onThing(
    'pipes',
    oneByOne(
      { tool: '除锈剂', paints: 'ticket4', cells: 80 },
      { tool: '钢丝球', wipes: 'ticket4', along: 'ticket5', cells: 80 },
      ...wash('刷子', 'ticket3'),
    ),
  ),
  ...onThing('tank', oneByOne(...wash('海绵擦', 'ticket4'))),
  ...onThing('stand', oneByOne(...wash('刷子', 'ticket3'))),
  ...onThing('inside', oneByOne({ tool: '捞棍', wipes: '水垢', left: 15, brush: 60 }, { tool: '吸尘器', wipes: 'ticket2', brush: 90 })),
  ...closeUp(
    '水箱孔',
    '底',
    oneByOne(
      { tool: '捞棍', wipes: 'ticket4' },
      { tool: '清洁液', paints: 'ticket5', cells: 35 },
      { tool: '刷子', paints: 'ticket6', along: 'ticket5', covers: 'ticket5', cells: 35 },
      { tool: '毛巾', wipes: 'ticket6', along: 'ticket3', cells: 35 },
    ),
  ),
  { on: 'roleNode', things: 'cleanParts', onto: 'roleNode', as: { goesHome: false }, lays: [], before: (map) => map.clearUp() },
];

import { onThing, type Course, type Step } from '../../gameform/course/step';
import { putTogether, takeApart } from '../../gameform/skill/steps';
import type { levelMap68 } from './map';

const soak: Step = { tool: '清洁剂', paints: '清洁剂ticket1' };
const wash: readonly Step[] = [soak, { tool: '海绵擦', wipes: '海绵擦ticket2', along: '清洁剂ticket1' }];

/** A vacuum cleaner is taken apart, washed and put together, and shows then what it can do. */
export const course: Course<levelMap68> = [
  takeApart,
  ...onThing('clean1', wash, ['清洁剂', '海绵擦', '刷子', '水枪']),
  ...onThing('clean2', wash),
  ...onThing('clean3', [
    soak,
    { tool: '刷子', paints: '刷子ticket2', along: '清洁剂ticket1' },
    { tool: '水枪', wipes: '水枪ticket3', along: '刷子ticket2' },
  ]),
  ...onThing('clean4', [{ tool: '海绵擦', wipes: '海绵擦ticket1' }]),
  { ...putTogether, after: (map) => map.offerLatches() },
  { event: 'LATCH_SHUT', times: 2 },
  { on: '地毯', tool: '吸尘器', wipes: ['ticket1', 'ticket2', 'ticket3'], before: (map) => map.onSetCarpet() },
];

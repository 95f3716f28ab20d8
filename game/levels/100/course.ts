import { oneByOne, onThing, type Course, type Step } from '../../gameform/course/step';
import { fade, reveal } from '../../gameform/level/moves';
import type { levelMap100 } from './map';

const soap: Step = { tool: '清洁剂', paints: '清洁剂ticket1' };
const wipe: Step = { tool: '抹布', wipes: '抹布ticket3' };
const wash: readonly Step[] = [soap, { tool: '海绵擦', wipes: '海绵擦ticket2', along: '清洁剂ticket1' }, wipe];

/** A hood that draws no more is taken apart, washed part by part, and put together. */
export const course: Course<levelMap100> = [
  // In any order: whatever a finger can reach.
  { together: [[{ off: ['面板', '油杯'], lays: [] }], [{ off: '外壳' }], [{ off: ['滤网', '风机叶轮', '冷凝板'] }]] },
  ...onThing('clean1', oneByOne<levelMap100>({ ...soap, before: ({ worktop }) => reveal(worktop, 0.6) }, ...wash.slice(1))),
  ...onThing('clean2', oneByOne(...wash, { tool: '长刷', wipes: '长刷ticket4', brush: 80 })),
  ...onThing('clean3', oneByOne(...wash)),
  ...onThing('clean4', oneByOne(...wash)),
  ...onThing('clean5', oneByOne({ tool: '抹布', wipes: '抹布ticket1', brush: 100 })),
  ...onThing(
    'clean6',
    oneByOne(
      soap,
      { tool: '铁刷', paints: '铁刷ticket2', along: '清洁剂ticket1', covers: '清洁剂ticket1' },
      { tool: '小水枪', wipes: '小水枪ticket3', along: '铁刷ticket2' },
      wipe,
    ),
  ),
  ...onThing('roleNode', oneByOne<levelMap100>({ ...wipe, left: 30, before: ({ worktop }) => fade(worktop, 0.6) })),
  { things: 'cleanParts', onto: 'roleNode', lays: [] },
];

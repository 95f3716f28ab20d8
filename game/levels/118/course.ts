import { onThing, type Course, type Step } from '../../gameform/course/step';
import type { levelMap118 } from './map';

/** There is a lot to wash in little time. */
const broad = { brush: 170 };
/** Whatever is cleaned, these lie there. */
const lays = ['刷子', '清洁剂', '小刷子', '花洒', '吹风机'];

/** Foam that takes the dust up, a brush that stirs it, water that takes both away, and warm air. */
const wash = (board: 1 | 2): readonly Step[] => [
  { tool: '清洁剂', paints: `清洁剂${board}ticket`, along: `灰尘${board}ticket`, ...broad },
  { tool: '小刷子', paints: `刷子${board}ticket`, along: `清洁剂${board}ticket`, covers: `清洁剂${board}ticket`, ...broad },
  { tool: '花洒', paints: `水渍${board}ticket`, along: `刷子${board}ticket`, covers: `刷子${board}ticket`, ...broad },
  { tool: '吹风机', wipes: `水渍${board}ticket`, ...broad },
];

/** A graphics card full of cat hair is taken apart and washed, gets a new chip, and is put together. */
export const course: Course<levelMap118> = [
  { tool: '刷子', wipes: '灰尘ticket', ...broad, lays },
  { off: '卡1moveput', lays: [] },
  { off: '卡2moveput' },
  { off: '卡3moveput' },
  ...onThing('clean1', wash(1), lays),
  ...onThing('clean2', wash(2)),
  { off: 'CPUmove', lays: [] },
  { things: 'newChip', onto: 'clean2', as: { swaps: true, showsPlace: true, goesHome: false } },
  { tool: '电焊', paints: '电焊2ticket', lays: ['电焊'], brush: 90, ends: 'stays' },
  {
    on: 'roleNode',
    things: 'cleanParts',
    onto: 'roleNode',
    area: 'roleNode',
    as: { goesHome: false },
    lays: [],
    before: (map) => map.mend(),
  },
];

import { onThing, type Course, type Step } from '../../gameform/course/step';
import { partsOf } from '../../gameform/machine/strewn';
import type { levelMap63 } from './map';
import { parts } from './parts';

const wash: readonly Step[] = [
  { tool: '清洁剂', paints: '清洁剂ticket1' },
  { tool: '海绵擦', wipes: '海绵擦ticket2', along: '清洁剂ticket1' },
];

/** An old television is taken apart, cleaned, soldered, put together, plugged in, and persuaded. */
export const course: Course<levelMap63> = [
  { off: partsOf(parts), lays: [] },
  ...onThing('clean1', wash, ['清洁剂', '海绵擦', '刷子', '蓝光']),
  ...onThing('clean2', wash),
  ...onThing('clean3', wash),
  ...onThing('clean4', wash),
  {
    together: [
      [{ on: 'clean5', tool: '刷子', wipes: '刷子ticket12' }],
      [{ on: 'clean5', tool: '蓝光', paints: '蓝光ticket12', ends: 'stays' }],
    ],
  },
  { on: 'machine', things: 'parts', lays: [], before: (map) => map.comeClean() },
  { placed: '插头', after: (map) => map.onShowXueHua() },
  { done: 'slapped', after: (map) => map.onShowNew() },
  { done: 'switched' },
];

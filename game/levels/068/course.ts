import type { Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { onThing, type Course, type Step } from '../../gameform/course/step';
import { vanish } from '../../gameform/level/moves';
import { partsOf } from '../../gameform/machine/strewn';
import type { levelMap68 } from './map';
import { parts } from './parts';

const soak: Step = { tool: '清洁剂', paints: '清洁剂ticket1' };
const wash: readonly Step[] = [soak, { tool: '海绵擦', wipes: '海绵擦ticket2', along: '清洁剂ticket1' }];

/** It holds the cleaner together from then on. */
const press = (latch: Node): void => {
  Lite.audio?.playAudio('物品吸附音效');
  vanish(latch);
};

const allParts = partsOf(parts);

/** A vacuum cleaner is taken apart, washed and put together, and shows then what it can do. */
export const course: Course<levelMap68> = [
  { off: allParts, lays: [] },
  ...onThing('clean1', wash, ['清洁剂', '海绵擦', '刷子', '水枪']),
  ...onThing('clean2', wash),
  ...onThing('clean3', [
    soak,
    { tool: '刷子', paints: '刷子ticket2', along: '清洁剂ticket1' },
    { tool: '水枪', wipes: '水枪ticket3', along: '刷子ticket2' },
  ]),
  ...onThing('clean4', [{ tool: '海绵擦', wipes: '海绵擦ticket1' }]),
  { on: 'machine', things: 'parts', times: allParts.length, lays: [] },
  { taps: 'latch', does: press, before: (map) => map.lightLatches() },
  { on: '地毯', tool: '吸尘器', wipes: ['ticket1', 'ticket2', 'ticket3'], lit: false, before: (map) => map.onSetCarpet() },
];

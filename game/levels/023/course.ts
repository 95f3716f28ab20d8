import { healPimple } from '../../gameform/care/pimple';
import type { Course } from '../../gameform/course/step';
import type { levelMap23 } from './map';

/** A beard is cut, trimmed, lathered and shaved off. What it has hidden is healed, and the face is washed. */
export const course: Course<levelMap23> = [
  { tool: '剪刀_10', wipes: 'ticket4' },
  { tool: '电动剃须刀_5', wipes: 'ticket3' },
  { tool: '剃须泡沫_6', paints: 'ticket2', cells: 80, brush: 60 },
  { tool: '剃须刀_4', wipes: 'ticket1', left: 5, along: 'ticket2', brush: 60 },
  ...healPimple<levelMap23>({
    needle: '挤痘针_1',
    extractor: '挤痘器_2',
    swab: '面签棒_3',
    swelling: 'ticket6',
    dab: 'ticket5',
    brush: 20,
  }),
  { tool: '洗面奶_9', paints: 'ticket7', cells: 85, brush: 100, before: (map) => map.shutEyes() },
  { tool: '毛巾_8', wipes: 'ticket7', cells: 85, brush: 100 },
  { tool: '爽肤水_7', touches: '脸部', along: 'dew', atRelease: true, does: () => {}, after: (map) => map.soakIn() },
];

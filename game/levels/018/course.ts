import type { Course } from '../../gameform/course/step';
import type { levelMap18 } from './map';

const sticker = 'nianzhi_3';

/** A tablet gets a film: alcohol, a cloth, a sticker for its lint, the film, and what presses out the air. */
export const course: Course<levelMap18> = [
  { tool: 'holchomian_1', paints: 'ticket3', along: 'ticket4', cells: 90 },
  { tool: 'chabu_2', paints: 'ticket2', along: 'ticket3', cells: 95, cell: 200, brush: 200, harmless: [sticker] },
  { tool: sticker, wipes: 'ticket2', cells: 60, cell: 150, stamp: { width: 150, height: 200 } },
  { tool: 'tiemo_4', harmless: [sticker] },
  { tool: 'guaban_6', wipes: 'ticket1', cells: 95, cell: 200, stamp: { width: 200, height: 200 }, harmless: [sticker] },
];

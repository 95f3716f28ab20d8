import type { Course } from '../../gameform/course/step';
import type { levelMap30 } from './map';

const comb = { tool: '梳子_1', shown: 90, brush: 110 };
const brush = { tool: '刷子_3', shown: 90, brush: 110 };

/** She shows what she wishes for. Her hair is combed and dyed on both sides, and waved under a hood. */
export const course: Course<levelMap30> = [
  { placed: 'logo', lays: [], before: (map) => map.onInitCatJoo(), after: (map) => map.lend('梳子_1') },
  {
    together: [[{ ...comb, paints: 'ticket3', along: 'ticket1' }], [{ ...comb, paints: 'ticket4', along: 'ticket2' }]],
  },
  { placed: 'bowl', lays: ['1', '5', '3', '6', '2', '7', '4'], before: (map) => map.showBowl(), after: (map) => map.lend('刷子_3') },
  {
    together: [[{ ...brush, paints: 'ticket5', along: 'ticket3' }], [{ ...brush, paints: 'ticket6', along: 'ticket4' }]],
  },
  { tool: '浴帽_4', puts: '浴帽', lays: ['浴帽_4'], before: (map) => map.dyed(), after: (map) => map.gatherHair() },
  { tool: '烘发机_5', puts: '烘发机1', lays: ['烘发机_5'] },
  { placed: '烘发机1', lays: [], before: (map) => map.heat() },
];

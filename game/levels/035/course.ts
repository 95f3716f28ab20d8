import { wash } from '../../gameform/carpet/washes';
import type { Course, Step } from '../../gameform/course/step';
import type { levelMap35 } from './map';
import { rubbish } from './things';
import { RINSER } from './tools';

/** A tool reaches farther than the cells that it crosses: the first time, so many of them are all that one sees. */
const CELLS = { first: 80, soaked: 65, scrubbed: 65, rinsed: 75 };

/** One grade of dirt: it is washed off, and the water pumped out. */
function pass(turn: number, dirt: string, soap: '清洁剂_7' | '花洒_11'): Step<levelMap35>[] {
  const [soak, scrub, rinse] = wash(turn, dirt, soap, '清洁刷_6', '水枪_4');
  return [
    { ...soak, cells: CELLS.soaked },
    { ...scrub, cells: CELLS.scrubbed },
    { ...rinse, cells: CELLS.rinsed, tool: RINSER, lays: [RINSER] },
    { tool: '抽水泵_8', puts: 'pumpingPosNode', lays: ['抽水泵_8'] },
    { placed: 'sewageNode', lays: [], before: (map) => map.pumpOut() },
  ];
}

/** A pool is cleared of what floats in it, washed once, cleaned in three passes and filled again. */
export const course: Course<levelMap35> = [
  { placed: 'propItem', times: rubbish.length, lays: ['垃圾桶_1'], after: (map) => map.empty() },
  ...wash(0, 'ticket4', '清洁剂_7', '清洁刷_6', '水枪_4').map((step) => ({ ...step, cells: CELLS.first })),
  ...pass(1, 'ticket3', '清洁剂_7'),
  ...pass(2, 'ticket2', '花洒_11'),
  ...pass(3, 'ticket1', '清洁剂_7'),
  { placed: '消防栓_9', lays: [], before: (map) => map.bringHydrant() },
];

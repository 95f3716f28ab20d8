import { wash } from '../../gameform/carpet/washes';
import type { Course } from '../../gameform/course/step';
import type { levelMap25 } from './map';

type Washing = ReturnType<typeof wash>;
/** The dirt on top is rough: a few broad turns of the machine do. */
const inBroadTurns = ([soak, scrub, rinse]: Washing): Washing => [soak!, { ...scrub!, brush: 300, cell: 310 }, rinse!];
/** Under clear water one sees where the jet has been: it is as broad as the squeegee. */
const withBroadJet = ([soak, scrub, rinse]: Washing): Washing => [soak!, scrub!, { ...rinse!, stamp: { width: 360, height: 150 } }];

/** A carpet is washed five times, sucked dry and carried to its place. */
export const course: Course<levelMap25> = [
  ...inBroadTurns(wash(0, 'ticket8', '清洁剂_7', '打磨机_9', '刮水器_3', 8)),
  ...wash(0, 'ticket4', '杀菌药水_10', '清洁刷_6', '水枪_4', 9),
  ...wash(1, 'ticket3', '洒水壶_5', '打磨机_9', '刮水器_3', 7),
  ...wash(2, 'ticket2', '滚轮打沫机_8', '清洁刷_6', '水枪_4'),
  ...withBroadJet(wash(3, 'ticket1', '清洁剂_7', '打磨机_9', '水枪_4')),
  { tool: '吸水机_2', wipes: 'ticket5', cells: 85, cell: 100, stamp: { width: 260, height: 80 }, lays: ['吸水机_2'] },
  { placed: '地毯', lays: [], before: (map) => map.onShowCatMater() },
];

import { wash } from '../../gameform/carpet/washes';
import type { Course } from '../../gameform/course/step';
import type { levelMap11 } from './map';

/** A bear is washed, thrown over the line, and washed on its back. */
export const course: Course<levelMap11> = [
  ...wash(0, 'ticket4', '清洁剂_7', '打磨机_9', '刮水器_3'),
  ...wash(1, 'ticket3', '洒水壶_5', '清洁刷_6', '水枪_4'),
  ...wash(2, 'ticket2', '洒水壶_5', '打磨机_9', '刮水器_3'),
  ...wash(3, 'ticket1', '滚轮打沫机_8', '清洁刷_6', '小水枪_1'),
  { placed: '地毯', lays: [], before: (map) => map.onShowCatMater() },
  ...wash(1, 'ticket3', '洒水壶_5', '打磨机_9', '刮水器_3'),
  ...wash(3, 'ticket1', '滚轮打沫机_8', '清洁刷_6', '小水枪_1'),
];

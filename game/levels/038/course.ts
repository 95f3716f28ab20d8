import type { Course } from '../../gameform/course/step';
import type { levelMap38 } from './map';

/** Milk tea, made as it was ordered. */
export const course: Course<levelMap38> = [
  { placed: '葡萄糖', timesIn: ({ order }) => order.sugar },
  { placed: '制冰机', timesIn: ({ order }) => order.ice },
  { placed: '红茶' },
  { placed: '牛奶' },
  // It is shaken, and then poured into the cup.
  { placed: '雪克杯' },
  { placed: '茶杯2' },
  { placed: '奶油' },
  { placed: '碧根果' },
];

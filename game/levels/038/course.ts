import type { Course } from '../../gameform/course/step';
import type { levelMap38 } from './map';

/** Milk tea, made as it was ordered. */
export const course: Course<levelMap38> = [
  { done: '葡萄糖', timesIn: ({ order }) => order.sugar },
  { done: '制冰机', timesIn: ({ order }) => order.ice },
  { done: '红茶', calls: '雪克杯' },
  { done: '牛奶' },
  // It is shaken, and then poured into the cup.
  { done: '雪克杯' },
  { done: '茶杯2', calls: '雪克杯' },
  { done: '奶油' },
  { done: '碧根果' },
];

import type { Course, Step } from '../../gameform/course/step';
import type { levelMap133 } from './map';
import { eggsIn, type Recipe } from './recipes';

export const eggs = Array.from({ length: 10 }, (_, index) => `蛋${index + 1}`);

/** One pancake, from the oil to the first bite. */
const pancake = (recipe: Recipe): Step<levelMap133>[] => {
  const cracked = eggs.slice(0, eggsIn(recipe));
  return [
    { tool: '油擦子', paints: '油ticket', before: (map) => map.welcome() },
    { tool: '面糊勺', fills: '面糊' },
    { tool: '竹蜻蜓', stirs: '圈', way: 1700, from: '面糊', becomes: '面饼', meanwhile: (share, map) => map.spread(share) },
    { tool: '鸡蛋', touches: cracked, pace: 0.45, does: (spot, _, map) => map.crack(spot) },
    {
      tool: '竹蜻蜓',
      stirs: '圈',
      way: 1700,
      from: cracked,
      becomes: '蛋饼',
      meanwhile: (share, map) => map.spreadEgg(share),
      harmless: ['鸡蛋'],
    },
    { tool: '酱勺', paints: '酱勺ticket', harmless: ['芝麻勺'] },
    { tool: '芝麻勺', paints: '芝麻勺ticket', harmless: ['酱勺'], after: (map) => map.offerToppings() },
    { done: '完成' },
    { tool: '包装纸', at: '折饼', does: (_, __, map) => map.wrap() },
    { tool: '煎饼', at: '../customer', does: (_, __, map) => map.serve() },
  ];
};

export const courseFor = (orders: readonly Recipe[]): Course<levelMap133> => orders.flatMap(pancake);

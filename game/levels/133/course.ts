import { Lite } from '../../core/lite';
import type { Course, Step, Together } from '../../gameform/course/step';
import type { levelMap133 } from './map';
import { CUSTOMERS } from './recipes';

export const eggs = Array.from({ length: 12 }, (_, index) => `蛋${index + 1}`);

/** What stands on the counter while a pancake is made. The spreader comes when there is something to spread. */
export const counter = ['油擦子', '面糊勺', '鸡蛋', '酱勺', '芝麻勺'] as const;
export const withSpreader = [...counter, '竹蜻蜓'] as const;

/** So far an end goes round until all is spread. Both ends work, so that most of a turn is enough. */
const WAY = 500;

/** As many eggs as the customer wants, or the cook: the step ends when they are spread. */
const cracking: Step<levelMap133> = { tool: '鸡蛋', touches: eggs, pace: 0.25, does: (spot, _, map) => map.crack(spot), lays: counter };
const spreading: Step<levelMap133> = {
  tool: '竹蜻蜓',
  stirs: '圈',
  way: WAY,
  from: eggs,
  becomes: '蛋饼',
  meanwhile: (share, map) => map.spreadEgg(share),
  does: (_, __, map) => map.eggsAreSpread(),
  harmless: ['鸡蛋'],
};

/** One pancake, from the oil to the first bite. */
const pancake: (Step<levelMap133> | Together<levelMap133>)[] = [
  { tool: '油擦子', paints: '油ticket', before: (map) => map.welcome(), lays: counter },
  { tool: '面糊勺', fills: '面糊', after: (map) => map.sizzle() },
  {
    tool: '竹蜻蜓',
    stirs: '圈',
    way: WAY,
    from: '面糊',
    becomes: '面饼',
    meanwhile: (share, map) => map.spread(share),
    lays: withSpreader,
  },
  { together: [[cracking], [spreading]] },
  { tool: '酱勺', paints: '酱勺ticket', harmless: ['芝麻勺'], lays: counter },
  { tool: '芝麻勺', paints: '芝麻勺ticket', harmless: ['酱勺'], after: (map) => map.offerToppings() },
  { done: '完成', beckons: () => (Lite.myGame.currentLevelMap as levelMap133).callForToppings() },
  { tool: '包装纸', at: '折饼', does: (_, __, map) => map.wrap(), lays: ['面糊勺', '包装纸'] },
  { tool: '煎饼', at: '../customer', does: (_, __, map) => map.serve(), lays: ['面糊勺', '包装纸', '煎饼'] },
];

export const course: Course<levelMap133> = Array.from({ length: CUSTOMERS }, () => pancake).flat();

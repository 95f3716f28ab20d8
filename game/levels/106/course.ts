import type { Course, Step } from '../../gameform/course/step';
import { beat, boil, dishes, fry, simmer } from './cooking';
import type { levelMap106 } from './map';

const into = (tool: string): Step<levelMap106> => ({ tool, fills: `锅/${tool}` });

/** Snail noodles: an egg is fried, the soup cooked, and the bowl topped. */
export const course: Course<levelMap106> = [
  { together: [[{ tool: '打蛋', at: 'tools/蛋液碗', does: beat }], [{ tool: '油瓶', fills: '锅/油' }]] },
  { tool: '蛋液碗', fills: '锅/蛋', after: (map) => map.setPlate() },
  { taps: '电磁炉', strict: true, once: true, does: fry },
  { tool: '滤网', takes: '锅/炸蛋', brings: '盘子/蛋', atRelease: true },
  { ...into('米粉盘'), on: 'layer2', through: 'steam' },
  { taps: '电磁炉', strict: true, does: boil },
  into('汤碗'),
  { together: dishes.map((dish) => [into(dish)]) },
  { taps: '电磁炉', strict: true, does: simmer },
  { things: 'layer3/tools', onto: 'layer3/锅', on: 'layer3', through: 'steam' },
];

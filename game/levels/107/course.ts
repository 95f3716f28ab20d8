import type { Course } from '../../gameform/course/step';
import type { levelMap107 } from './map';
import { recipes, type Recipe } from './recipes';

/** One seal, from the cubes to its place in the box. */
const seal = ({ melts, pen }: Recipe, index: number): Course<levelMap107> => [
  {
    together: melts.map((cube, nth) => [
      {
        tool: `方块${cube}`,
        at: '勺位',
        does: (_, __, map) => map.drop(cube),
        ...(nth === 0 && { before: (map: levelMap107) => map.show(index + 1) }),
      },
    ]),
  },
  { tool: '勺子', fills: '蜡', before: (map) => map.melt() },
  { tool: `印章${index + 1}`, at: '蜡位', does: (_, stamp, map) => map.press(stamp) },
  ...(pen ? [{ tool: pen, paints: `${pen}ticket`, brush: 130, before: (map: levelMap107) => map.offerPaint(pen) }] : []),
  { tool: '封蜡', touches: '盒', before: (map) => map.loosen(), does: (_, __, map) => map.putAway(), atRelease: true },
];

export const course: Course<levelMap107> = recipes.flatMap(seal);

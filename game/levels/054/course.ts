import { onThing, type Course } from '../../gameform/course/step';
import { within } from '../../gameform/items/fits';
import type { levelMap54 } from './map';

const lather = { type: 4, scale: 0.62 };
const isClean = (map: levelMap54): void => map.onClean();
/** Where a cloth is next, no foam is left that asks for water. */
const drips = (map: levelMap54): void => map.shedFoam();

const mud = { tool: '高压水枪_1', wipes: 'ticket1', cells: 70 } as const;
const foam = {
  tool: '泡沫枪_2',
  paints: 'ticket8',
  cells: 60,
  brush: 150,
  guards: 'flank',
  after: (map: levelMap54): void => map.soak(),
} as const;
const scrub = { tool: '拖把_8', wipes: 'ticket8', cells: 70, brush: 150, guards: 'flank', foam: lather } as const;

/** One car, seen from three sides. The player chooses where to begin, and ends there before going on. */
export const course: Course<levelMap54> = [
  {
    together: [
      onThing(
        'outside',
        [mud, foam, { ...scrub, after: drips }, { tool: '抹布擦_3', wipes: 'ticket2', cells: 70, brush: 150, after: isClean }],
        ['高压水枪_1', '泡沫枪_2', '拖把_8', '抹布擦_3'],
      ),
      onThing(
        'inside',
        [
          { placed: '垃圾', timesIn: (map) => map.propItemNode.children.length },
          { tool: '花洒_4', paints: 'ticket5', shown: 92, after: (map) => map.soak() },
          { tool: '刷子_7', wipes: 'ticket5', foam: lather, after: drips },
          { tool: '抹布_5', wipes: 'ticket4' },
          { off: ['前座', '后座'], after: (map) => map.findMore() },
          { placed: '垃圾', timesIn: (map) => map.rubbishIn(map.propItem1Node).length },
          { tool: '吸尘器_6', wipes: 'ticket3', cells: 55, brush: 150 },
          { things: 'cleanSeats', onto: 'inside', as: { fits: within(80), goesHome: 'early' }, lays: [], after: isClean },
        ],
        ['花洒_4', '刷子_7', '抹布_5', '吸尘器_6'],
      ),
      onThing(
        'underside',
        [mud, foam, scrub, { tool: '高压水枪_1', wipes: 'ticket2', cells: 70, after: isClean }],
        ['高压水枪_1', '泡沫枪_2', '拖把_8'],
      ),
    ],
  },
];

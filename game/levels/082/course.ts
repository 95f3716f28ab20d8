import { oneByOne, onThing, type Course, type Step } from '../../gameform/course/step';
import type { levelMap82 } from './map';

const clean = (of: string, foam: string): readonly Step<levelMap82>[] => [
  { tool: '清洁剂', paints: foam },
  { tool: '打磨机', paints: `${of}打磨ticket`, along: foam, covers: foam },
  { tool: '海绵擦', wipes: [`${of}打磨ticket`, `${of}污渍ticket`] },
  { tool: '吸尘器', wipes: `${of}灰尘ticket` },
];

/** A sofa in which others have lived: they move out, and it gets clean, whole and soft. */
export const course: Course<levelMap82> = [
  ...oneByOne<levelMap82>(
    { tool: '鸡毛掸子', wipes: '蜘蛛网ticket' },
    { tool: '苍蝇拍子', at: '蜘蛛', does: (spider, swatter, map) => map.swat(spider, swatter) },
  ),
  {
    together: [
      [
        {
          off: ['枕头1老鼠', '枕头2', '枕头3', '枕头4蟑螂', '枕头5', '蘑菇', '垃圾'],
          does: ({ name }, _, map) => map.uncover(name),
          lays: [],
        },
      ],
      [{ taps: '蟑螂Click', does: (_cockroach, _, map) => map.scatter() }],
    ],
  },
  ...oneByOne<levelMap82>(
    ...clean('沙发', '沙发泡泡ticket'),
    { tool: '铲子', paints: '破损填充ticket', covers: '破损ticket' },
    { tool: '笔', wipes: '破损填充ticket' },
  ),
  ...onThing('pillows', oneByOne(...clean('枕头', '枕头泡沫ticket'))),
  ...onThing('roleNode', oneByOne<levelMap82>({ tool: '海绵擦', wipes: ['../地面污渍ticket', '../装饰污渍ticket', '蜘蛛拍死ticket'] })),
  { things: 'cleanParts', onto: 'roleNode', as: { goesHome: false }, lays: [] },
];

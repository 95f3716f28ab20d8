import { onThing, type Course, type Step } from '../../gameform/course/step';
import { liftOff } from '../../gameform/level/moves';
import type { levelMap79 } from './map';

/** All lie there, until the machine is clean inside. */
const lays = ['清洁剂', '刷子', '水枪', '螺丝刀', '洗衣液', '圆刷子', '海绵擦'];

/** Of a part that lies on the floor. */
const wash: readonly Step<levelMap79>[] = [
  { tool: '清洁剂', paints: '清洁剂ticket1' },
  { tool: '刷子', paints: '刷子ticket2', along: '清洁剂ticket1', covers: '清洁剂ticket1' },
  { tool: '水枪', wipes: '刷子ticket2', along: '污渍ticket', before: (map) => map.seeDrought() },
];

/** A washing machine that nobody has ever washed: its lids, its tubs, and all that turns in them. */
export const course: Course<levelMap79> = [
  { tool: '清洁剂', paints: '盖泡沫ticket', lays },
  { tool: '刷子', paints: '刷子盖ticket', along: '盖泡沫ticket', covers: '盖泡沫ticket' },
  {
    tool: '水枪',
    wipes: ['刷子盖ticket', '初始盖ticket'],
    before: (map) => map.seeDrought(),
    after: ({ lids }) => lids.forEach((lid, index) => liftOff(lid, { after: index * 0.2 })),
  },
  {
    together: [
      [
        {
          together: [
            [
              {
                tool: '螺丝刀',
                touches: '螺丝autoMoveput',
                does: (screw, _, map) => map.unscrew(screw),
                after: (map) => map.clearTray(),
              },
            ],
            [{ off: '脱水盖moveput' }],
          ],
        },
        { off: '固定面板moveput', lays: [] },
        { off: '右转固定moveput' },
        { off: '右转大moveput' },
      ],
      [{ off: '左转固定moveput' }, { off: '左转大moveput' }],
    ],
  },
  { tool: '洗衣液', paints: '洗衣液ticket', lays },
  { tool: '刷子', paints: '底部泡沫ticket', along: '洗衣液ticket', covers: '洗衣液ticket', ends: 'stays' },
  { taps: '开机按钮', does: (_button, _, map) => map.wash(), lays: [], before: (map) => map.ringButton('开机按钮') },
  { taps: '排水按钮', does: (_button, _, map) => map.drain(), before: (map) => map.ringButton('排水按钮') },
  { tool: '圆刷子', wipes: '底部顽固污渍ticket', lays },
  ...onThing('clean1', wash),
  ...onThing('clean2', wash),
  { on: 'roleNode', tool: '海绵擦', wipes: '海绵擦ticket', lays: ['海绵擦', '水枪'] },
  { things: 'cleanParts', onto: 'roleNode', as: { goesHome: false }, lays: [] },
  { done: '水龙头', before: (map) => map.seeWater() },
];

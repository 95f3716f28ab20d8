import { onThing, type Course, type Step } from '../../gameform/course/step';
import { liftOff } from '../../gameform/level/moves';
import type { levelMap79 } from './map';

/** Of a part that lies on the floor. */
const wash: readonly Step[] = [
  { tool: '清洁剂', paints: '清洁剂ticket1', harmless: ['水枪'] },
  { tool: '刷子', paints: '刷子ticket2', along: '清洁剂ticket1', covers: '清洁剂ticket1' },
  { tool: '水枪', wipes: '刷子ticket2', along: '污渍ticket' },
];

/** A washing machine that nobody has ever washed: its lids, its tubs, and all that turns in them. */
export const course: Course<levelMap79> = [
  { tool: '清洁剂', paints: '盖泡沫ticket', lays: ['清洁剂', '刷子', '水枪', '螺丝刀'] },
  { tool: '刷子', paints: '刷子盖ticket', along: '盖泡沫ticket', covers: '盖泡沫ticket' },
  { taps: '../水龙头', does: (_tap, _, map) => map.turnTap(true) },
  {
    tool: '水枪',
    wipes: '刷子盖ticket',
    along: '初始盖ticket',
    after: ({ lids }) => lids.forEach((lid, index) => liftOff(lid, { after: index * 0.2 })),
  },
  { tool: '螺丝刀', touches: '螺丝autoMoveput', does: (screw, _, map) => map.unscrew(screw) },
  { off: '脱水盖moveput', lays: [] },
  { off: '固定面板moveput' },
  { off: ['左转固定moveput', '右转固定moveput'] },
  { off: ['左转大moveput', '右转大moveput'] },
  { tool: '洗衣液', paints: '洗衣液ticket', lays: ['洗衣液', '刷子', '圆刷子'] },
  { tool: '刷子', paints: '底部泡沫ticket', along: '洗衣液ticket', covers: '洗衣液ticket', ends: 'stays' },
  { taps: '开机按钮', does: (_button, _, map) => map.wash() },
  { taps: '排水按钮', does: (_button, _, map) => map.drain() },
  { tool: '圆刷子', wipes: '底部顽固污渍ticket' },
  ...onThing('clean1', wash, ['清洁剂', '刷子', '水枪']),
  ...onThing('clean2', wash),
  { on: 'roleNode', tool: '海绵擦', wipes: '海绵擦ticket', lays: ['海绵擦'] },
  { things: 'cleanParts', onto: 'roleNode', lays: [] },
  { taps: '../水龙头', does: (_tap, _, map) => map.turnTap(false) },
];

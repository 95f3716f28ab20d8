import { closeUp, type Course } from '../../gameform/course/step';
import { fillUp, paintOn, startAfresh } from '../../gameform/tools/layer';
import { bump, listen, plugIn } from './handwork';
import type { levelMap125 } from './map';

/** The brush raises it, and it settles again. */
const dust = ({ roleNode }: levelMap125) => roleNode.need('吹风机ticket');

/** A phone's charger will not go in: there is lint in the port, and in the speaker. */
export const course: Course<levelMap125> = [
  { taps: '播放按钮', does: listen, lays: [] },
  { tool: '充电器', at: '接口范围', does: bump, lays: ['充电器'] },
  ...closeUp<levelMap125>(
    '接口范围',
    '卡槽',
    [
      { tool: '清洁勾', takes: 'lint', heldUntil: 'out', guards: 'list', atRelease: true },
      {
        tool: '清洁刷',
        wipes: '勾子ticket',
        along: '吹风机ticket',
        before: (map) => {
          paintOn(dust(map));
          startAfresh(dust(map), 80);
        },
        after: (map) => fillUp(dust(map)),
      },
      { tool: '吹风机', wipes: '吹风机ticket' },
      { tool: '清洁剂', paints: '清洁剂3ticket' },
      { tool: '小刷子', paints: '园刷子1ticket', covers: '清洁剂3ticket' },
      { tool: '海绵', wipes: '园刷子1ticket', along: ['侧面脏ticket', '圆刷子ticket'], after: ({ peep }) => void (peep.active = false) },
    ],
    ['清洁勾', '清洁刷', '吹风机', '清洁剂', '小刷子', '海绵'],
  ),
  ...closeUp<levelMap125>(
    '音孔范围',
    '声音孔',
    [
      { tool: '清洁勾', takes: 'lint', heldUntil: 'out', guards: 'list1', atRelease: true },
      { tool: '清洁刷', wipes: '刷子1ticket' },
      { tool: '清洁剂', paints: '清洁剂2ticket' },
      { tool: '小刷子', paints: '清洁剂1ticket', covers: '清洁剂2ticket' },
      { tool: '海绵', wipes: '清洁剂1ticket', along: ['侧面脏ticket', '脏ticket'] },
    ],
    ['清洁勾', '清洁刷', '清洁剂', '小刷子', '海绵'],
  ),
  { tool: '充电器', at: '接口范围', does: plugIn, on: 'roleNode', lays: ['充电器'] },
];

import type { Course } from '../../gameform/course/step';
import { fade } from '../../gameform/level/moves';
import type { levelMap117 } from './map';

/** An old general becomes a princess. */
export const course: Course<levelMap117> = [
  { tool: '刮刀', wipes: '刮刀ticket', left: 15 },
  { tool: '刘海卷', puts: '刘海卷', after: (map) => map.setFringe() },
  { tool: '梳子', wipes: ['梳子ticket', '梳子1ticket'], left: 36, brush: 120, after: (map) => map.face.closeEyes() },
  { tool: '湿纸巾', wipes: '湿纸巾ticket', left: 30 },
  { tool: '美妆蛋', paints: '美妆蛋ticket', shown: 90, after: (map) => map.face.openEyes() },
  { tool: '美瞳', puts: '美瞳' },
  {
    tool: '画眉',
    paints: '画眉ticket',
    along: '画眉1ticket',
    brush: 40,
    after: (map) => map.named('oldBrow').forEach((one) => fade(one)),
  },
  {
    tool: '眼影',
    paints: '眼影1ticket',
    shown: 90,
    brush: 70,
    before: (map) => map.bringPalette(),
    after: (map) => map.paintedLids(),
  },
  { tool: '睫毛', puts: '睫毛' },
  { tool: '口红', paints: '口红ticket', shown: 72, brush: 40 },
  { tool: '耳环', puts: '耳环' },
];

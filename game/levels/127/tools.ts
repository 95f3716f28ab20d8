import { forever, sineInOut, to } from '../../../engine';
import { rubs } from '../../gameform/tools/motions';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

const presses = forever(to(0.3, { scale: 0.8 }, sineInOut), to(0.3, { scale: 1.1 }, sineInOut), to(0.3, { scale: 1 }, sineInOut));

export const tools: ToolRows = {
  铲子: { grips: '铲' },
  大刷子: { clip: { name: '小刷子' }, moves: rubs, effect: { name: 'saohui127', onlyNear: true, behind: true } },
  除锈剂: sprayer(),
  钢丝球: { clip: { name: '磨砂纸' }, moves: presses },
  水枪: { clip: { name: '水枪冲洗', fromStart: true }, effect: { name: 'level127Shui' } },
  清洁剂: sprayer(),
  钢刷子: { clip: { name: '大刷子' }, moves: rubs },
  海绵擦: { clip: { name: '毛巾擦' } },
  // Before there is coal, the lighter lights nothing, and spoils nothing.
  火钳: { heldAngle: -90, misuse: 'never' },
  打火器: { misuse: 'never' },
};

import { toAndFro } from '../../../engine';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { Spatula } from './spatula';

const hums = toAndFro(0.05, { angle: 2 }, { angle: -2 });

export const tools: ToolRows = {
  水壶: { pours: { colour: 0x9ad2f0, tilt: 40, drop: 130, seconds: [0.3, 1.5, 0.3], clip: '倒溶液' }, lasts: true },
  盐: { pours: { colour: 0xffffff, flow: 'powder', tilt: 120, drop: 80, seconds: [0.3, 1, 0.3] }, lasts: true },
  // What is laid somewhere, or comes down on it, is wrong only when it is let go there.
  砖块: { misuse: 'laid' },
  菜刀: { misuse: 'laid' },
  铲子: { is: Spatula, clip: { name: '搅拌' }, grips: '铲', keepsLoad: true },
  压鞋模具: { misuse: 'laid' },
  打磨机: { clip: { name: '打磨机', fromStart: true }, moves: hums },
};

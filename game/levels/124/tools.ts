import { rubs } from '../../gameform/tools/motions';
import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  剪刀: {},
  胶带: { draws: 'strip', grips: '粘纸' },
  洗衣粉: { heldAngle: 55, clip: { name: '毛巾擦' } },
  海绵擦: { clip: { name: '毛巾擦' }, moves: rubs },
  抹布: { clip: { name: '毛巾擦' } },
  钩子: {},
  镊子: {},
  刷子: { clip: { name: '毛巾擦' }, moves: rubs },
};

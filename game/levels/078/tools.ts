import { rubs } from '../../gameform/tools/motions';
import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  镊子: { grips: '镊子夹' },
  铲子: { grips: '铲' },
  棉线: { clip: { name: '刮黑头' }, moves: rubs },
  酒精棉: { draws: 'pad', clip: { name: '毛巾擦' } },
  溶液: { lasts: true, pours: { colour: 0x9fe0f5, tilt: 130, drop: 50, seconds: [0.3, 0.5, 0.3], clip: '挤清理液' } },
  刷子: { clip: { name: '小刷子' } },
  膏体: { pours: { colour: 0xe2304f, flow: 'pieces', tilt: -100, drop: 60, seconds: [0.3, 0.5, 0.3], clip: '挤大黑头' } },
  量杯1: { pours: { colour: 0xe2304f, tilt: -70, drop: 50, seconds: [0.3, 2, 0.3], clip: '倒溶液' } },
};

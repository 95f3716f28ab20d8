import type { ToolRows } from '../../gameform/tools/tool-row';

const stirs = { clip: { name: '搅拌' } };

export const tools: ToolRows = {
  油_1: { lasts: true, pours: { colour: 0xf7c53a, tilt: 115, drop: 60, seconds: [0.3, 1, 0.3] } },
  面粉_2: { lasts: true, pours: { colour: 0xffffff, flow: 'powder', tilt: 100, drop: 90, seconds: [0.3, 1, 0.3] } },
  黄_3: { lasts: true, pours: { colour: 0xffb52e, tilt: 60, drop: 60, seconds: [0.3, 0.8, 0.3] } },
  捣蛋器_4: stirs,
  刷子_5: stirs,
  擀面杖_6: { heldAngle: 90, clip: { name: '擀面杖' } },
  磨具_7: {},
  刷子1_8: { clip: { name: '小刷子' }, grips: '挤大黑头' },
};

import { rubs } from '../../gameform/tools/motions';
import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  胶水: { clip: { name: '挤大黑头' } },
  磨砂纸: { clip: { name: '磨砂纸' }, moves: rubs },
  毛笔: { needsColour: true, clip: { name: '涂抹保湿霜' } },
  瓜子: { heldAngle: 130, reach: [0, -60], clip: { name: '倒沙子' }, effect: { name: 'guazi', onlyNear: true, angle: -130 } },
  刮刀: { clip: { name: '刮瓜子' } },
  铲子: { clip: { name: '涂抹保湿霜' } },
  铅笔: { clip: { name: '铅笔涂' }, moves: rubs },
};

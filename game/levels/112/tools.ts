import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  擀面杖_1: { heldAngle: -45, clip: { name: '擀面杖' } },
  杵子_2: { clip: { name: '刮黑头' } },
  毛笔_3: { heldAngle: 90, clip: { name: '刮黑头' }, grips: '挤大黑头' },
};

import type { ToolRows } from '../../gameform/tools/tool-row';
import { Brush } from './brush';

export const tools: ToolRows = {
  擀面杖_1: { heldAngle: -45, clip: { name: '擀面杖' } },
  杵子_2: { clip: { name: '刮黑头' } },
  毛笔_3: { is: Brush, heldAngle: 90, clip: { name: '刮黑头' } },
};

import { TowelTool } from '../../gameform/care/towel-tool';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { CreamTool } from './cream-tool';
import { SlenderTool } from './slender-tool';

/** The hand lies to the lower right of the tip, whose work stays in sight. */
const heldAngle = -230;

export const tools: ToolRows = {
  毛巾_4: { is: TowelTool, clip: { name: '毛巾热敷' } },
  挤痘器_2: { is: SlenderTool, heldAngle, clip: { name: '刮黑头' } },
  挤痘针_1: { is: SlenderTool, heldAngle },
  面签棒_3: { is: CreamTool, heldAngle, clip: { name: '涂抹保湿霜' } },
};

import { PutTool, type PutRow } from '../../gameform/steps/put-tool';
import type { ToolRow } from '../../gameform/tools/tool-row';
import { BrushTool, SideTool } from './side-tool';
import { DyeTube } from './dye-tube';

const clip = { name: '刷头发' };

export const tools: Readonly<Record<string, ToolRow | PutRow>> = {
  /** The comb. */
  梳子_1: { is: SideTool, heldAngle: 60, clip },
  ...Object.fromEntries(['1', '2', '3', '4', '5', '6', '7'].map((tube) => [tube, { is: DyeTube, heldAngle: 150 }])),
  /** The brush. */
  刷子_3: { is: BrushTool, clip },
  /** The shower cap. */
  浴帽_4: { is: PutTool },
  /** The hood that dries. */
  烘发机_5: { is: PutTool },
};

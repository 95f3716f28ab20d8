import { PutTool } from '../../gameform/steps/put-tool';
import type { ToolRows } from '../../gameform/tools/tool-row';

/** Beside those that wash carpets as well. */
export const tools: ToolRows = { 抽水泵_8: { is: PutTool } };

import { carpetTools } from '../../gameform/carpet/carpet-tools';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { PumpTool } from './pump';

/** The washer once more: after the first wash its jet is softer. */
export const RINSER = '高压水枪_7';

/** Beside those that wash carpets as well. */
export const tools: ToolRows = { [RINSER]: { ...carpetTools.水枪_4, clip: { name: '水枪冲洗' } }, 抽水泵_8: { is: PumpTool } };

import { PutTool, type PutRow } from '../../gameform/steps/put-tool';
import type { ToolRow } from '../../gameform/tools/tool-row';

export const tools: Readonly<Record<string, ToolRow | PutRow>> = {
  /** A headband with ears. */
  发箍: { is: PutTool },
  棉签: { clip: { name: '刮黑头' } },
  卸妆巾: { draws: 'tissue', clip: { name: '毛巾擦' } },
  刮片1: {},
  /** Of jade, and cool. */
  刮片: { clip: { name: '刮黑头' } },
};

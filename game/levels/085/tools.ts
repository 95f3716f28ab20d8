import { PutTool, type PutRow } from '../../gameform/steps/put-tool';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRow } from '../../gameform/tools/tool-row';

export const tools: Readonly<Record<string, ToolRow | PutRow>> = {
  碘伏棉签: { clip: { name: '刮黑头' } },
  棉签: { clip: { name: '抠' } },
  勺子: { grips: '拉扯' },
  镊子: { grips: '拉扯' },
  喷雾: sprayer(),
  精油: { is: PutTool, drips: true, sound: '挤粉底液' },
  素颜霜: { clip: { name: '刮黑头' } },
  首饰: { is: PutTool },
};

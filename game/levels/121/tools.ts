import { PutTool } from '../../gameform/steps/put-tool';
import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  眼贴: { is: PutTool },
  睫毛膏: { clip: { name: '刮黑头' } },
  镊子: { grips: '戴美瞳' },
  卸妆巾: { clip: { name: '毛巾擦' } },
  挤痘针: {},
  毛巾: {},
  酒精棉片: { clip: { name: '刮黑头' }, stain: 'dab' },
  棉签: { clip: { name: '涂抹保湿霜' } },
};

import { PutTool } from '../../gameform/steps/put-tool';
import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  刮刀: { clip: { name: '刮刀' }, effect: { name: 'huzi', onlyNear: true } },
  挤逗器: {},
  芦荟胶: { clip: { name: '涂抹保湿霜' } },
  棉签: { clip: { name: '刮黑头' } },
  镊子: {},
  唇膜: { clip: { name: '涂抹保湿霜' } },
  棉片: { clip: { name: '毛巾擦' } },
  膜: { is: PutTool },
  口红: { clip: { name: '涂抹保湿霜' } },
};

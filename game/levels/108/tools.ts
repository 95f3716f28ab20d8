import { rubs } from '../../gameform/tools/motions';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  喷雾: sprayer(),
  毛巾: { clip: { name: '毛巾擦' } },
  软膏: { clip: { name: '挤大黑头' } },
  棉签: { clip: { name: '涂抹保湿霜' } },
  打磨机: { spins: 'disc', clip: { name: '打磨' } },
  指甲钳: {},
  弯头钩针: { clip: { name: '抠' } },
  锉刀: { clip: { name: '搓泥' }, moves: rubs },
  甲片: {},
};

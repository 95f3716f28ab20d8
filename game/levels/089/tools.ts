import type { ToolRows } from '../../gameform/tools/tool-row';
import { MeatKnife } from './meat-knife';
import { RoeSpoon } from './roe-spoon';

export const tools: ToolRows = {
  剪刀: {},
  针: {},
  锤子: {},
  铲子: {},
  镊子: { grips: '镊子夹' },
  勺子: { is: RoeSpoon, clip: { name: '刮黑头' } },
  刀: { is: MeatKnife, clip: { name: '涂抹保湿霜' }, effect: { name: 'xiarou', onlyNear: true } },
  勺: { grips: '刮黑头' },
};

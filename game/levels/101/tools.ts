import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { Laser } from './laser';

export const tools: ToolRows = {
  海绵擦_1: { clip: { name: '毛巾擦' }, foam: { name: 'level101Bub', on: 'ticket2' } },
  指甲油瓶_2: { draws: 'dipper', reach: [-40, 40], clip: { name: '涂抹保湿霜' } },
  身体乳_3: {},
  刮刀_7: { clip: { name: '涂抹保湿霜', fromStart: true, staysOn: true } },
  碘酒棒_4: { clip: { name: '刮黑头' } },
  激光笔_5: { is: Laser },
  喷雾_6: sprayer(),
};

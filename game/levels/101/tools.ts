import { PutTool, type PutRow } from '../../gameform/steps/put-tool';
import { sprayer } from '../../gameform/tools/stock';

export const tools: Readonly<Record<string, PutRow>> = {
  海绵擦_1: { clip: { name: '毛巾擦' }, foam: { name: 'level101Bub', on: 'ticket2' } },
  指甲油瓶_2: { draws: 'dipper', reach: [-40, 40], clip: { name: '涂抹保湿霜' } },
  蜡纸盒: { is: PutTool, draws: 'logo1', leans: true },
  身体乳_3: {},
  刮刀_7: { clip: { name: '涂抹保湿霜', fromStart: true } },
  碘酒棒_4: { clip: { name: '刮黑头' } },
  激光笔_5: {},
  喷雾_6: sprayer(),
};

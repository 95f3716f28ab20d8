import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  清洁剂_1: sprayer(),
  刷子_2: { clip: { name: '小刷子' }, foam: { name: 'level119Bub', on: ['ticket2', 'ticket5'] } },
  花洒_3: { reach: [-70, -120], clip: { name: '水枪冲洗', fromStart: true }, effect: { name: 'huasa' }, feedsWater: true },
  洁厕灵_4: { pours: { colour: 0x3f86e8, tilt: 50 }, misuse: 'never' },
  大刷子_5: { clip: { name: '小刷子' } },
  马桶刷_6: {},
  铲子_7: { clip: { name: '铲子' } },
  抹布_8: { clip: { name: '毛巾擦' } },
};

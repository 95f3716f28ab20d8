import { rubs } from '../../gameform/tools/motions';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  清洁剂: sprayer({ clip: '清洁剂' }),
  海绵刷: { clip: { name: '毛巾擦' } },
  磁力刷内: {},
  磁力刷外: { clip: { name: '毛巾擦' } },
  渔网: { grips: '捕鱼' },
  抽水: {},
  铲子: { clip: { name: '擦玻璃' } },
  缝隙刷: { clip: { name: '小刷子' }, moves: rubs },
};

import { rubs } from '../../gameform/tools/motions';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { Net, Scraper, TankTool } from './tank-tool';

export const tools: ToolRows = {
  清洁剂: sprayer({ clip: '清洁剂' }),
  海绵刷: { clip: { name: '毛巾擦' } },
  磁力刷内: { is: TankTool },
  磁力刷外: { clip: { name: '毛巾擦' } },
  渔网: { is: Net, grips: '捕鱼' },
  抽水: {},
  铲子: { is: Scraper, clip: { name: '擦玻璃' } },
  缝隙刷: { is: Scraper, clip: { name: '小刷子' }, moves: rubs },
};

import { forever, sineInOut, to } from '../../../engine';
import type { ToolRows } from '../../gameform/tools/tool-row';

const rubs = forever(to(0.12, { angle: 9 }, sineInOut), to(0.12, { angle: -9 }, sineInOut));

export const tools: ToolRows = {
  清洁剂: { clip: { name: '喷雾', fromStart: true }, effect: { name: 'ef_001', at: [76, 0], scale: 0.6 } },
  海绵刷: { clip: { name: '毛巾擦' } },
  磁力刷内: {},
  磁力刷外: { clip: { name: '毛巾擦' } },
  渔网: { grips: '捕鱼' },
  抽水: {},
  铲子: { clip: { name: '擦玻璃' } },
  缝隙刷: { clip: { name: '小刷子' }, moves: rubs },
};

import { forever, sineInOut, to } from '../../../engine';
import type { ToolRows } from '../../gameform/tools/tool-row';

const swings = (degrees: number, seconds: number) =>
  forever(to(seconds, { angle: degrees }, sineInOut), to(seconds, { angle: -degrees }, sineInOut));

export const tools: ToolRows = {
  鸡毛刷子: { clip: { name: '鸡毛掸子' }, moves: swings(15, 0.3) },
  清洁剂: { clip: { name: '喷雾', fromStart: true }, effect: { name: 'ef_001', at: [76, 0], scale: 0.6 } },
  毛刷子: { clip: { name: '小刷子' }, moves: swings(8, 0.12) },
  抹布: { clip: { name: '抹布' } },
  镊子: {},
  气球: {},
  小刀1: { clip: { name: '刮刀' } },
  抹布1: { clip: { name: '抹布' } },
};

import { toAndFro } from '../../../engine';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

const swings = (degrees: number, seconds: number) => toAndFro(seconds, { angle: degrees }, { angle: -degrees });

export const tools: ToolRows = {
  鸡毛刷子: { clip: { name: '鸡毛掸子' }, moves: swings(15, 0.3) },
  清洁剂: sprayer(),
  毛刷子: { clip: { name: '小刷子' }, moves: swings(8, 0.12) },
  抹布: { clip: { name: '抹布' } },
  镊子: {},
  气球: {},
  小刀1: { clip: { name: '刮刀' } },
  抹布1: { clip: { name: '抹布' } },
};

import { toAndFro } from '../../../engine';
import type { ToolRows } from '../../gameform/tools/tool-row';

const goesRound = toAndFro(0.16, { angle: 10 }, { angle: -10 });

export const tools: ToolRows = {
  UV胶_1: { clip: { name: '涂抹保湿霜' } },
  紫光灯_2: {},
  勺_3: { clip: { name: '搅拌' }, moves: goesRound },
  贴纸_4: {},
  笔_5: { clip: { name: '刮黑头' }, grips: '挤大黑头' },
};

import { rubs } from '../../gameform/tools/motions';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  清洁剂: sprayer(),
  砂纸: { clip: { name: '磨砂纸' }, moves: rubs },
  毛巾擦: { clip: { name: '毛巾擦' } },
  抛光膏: { clip: { name: '刮黑头' } },
  刷子: { clip: { name: '清洁刷' }, moves: rubs },
  光亮油: sprayer(),
  水枪: { clip: { name: '高压水枪', fromStart: true }, effect: { name: 'level115Shui' } },
};

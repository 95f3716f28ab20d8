import { rubs } from '../../gameform/tools/motions';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  清洁剂: sprayer(),
  海绵擦: { clip: { name: '毛巾擦' }, foam: { name: 'level100Bub', on: '清洁剂ticket1' } },
  抹布: { clip: { name: '抹布' } },
  长刷: { clip: { name: '清洁刷' }, moves: rubs, stain: 'fluff' },
  铁刷: { clip: { name: '磨砂纸' }, moves: rubs },
  小水枪: { clip: { name: '高压水枪', fromStart: true }, effect: { name: 'level100Shui' } },
};

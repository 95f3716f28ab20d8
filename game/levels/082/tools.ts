import { toAndFro } from '../../../engine';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

const swings = toAndFro(0.3, { angle: 15 }, { angle: -15 });

export const tools: ToolRows = {
  鸡毛掸子: { clip: { name: '鸡毛掸子' }, moves: swings, effect: { name: 'level82Hui', onlyNear: true, behind: true } },
  苍蝇拍子: {},
  清洁剂: sprayer(),
  打磨机: { clip: { name: '打磨机' } },
  海绵擦: { clip: { name: '毛巾擦' } },
  吸尘器: { clip: { name: '烘干机', fromStart: true, staysOn: true } },
  铲子: { clip: { name: '涂抹保湿霜' } },
  笔: { clip: { name: '涂抹保湿霜' } },
};

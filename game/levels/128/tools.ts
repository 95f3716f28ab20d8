import type { ToolRow, ToolRows } from '../../gameform/tools/tool-row';
import { TapeRoll } from './tape-roll';

const tube: ToolRow = { heldAngle: -20, clip: { name: '涂抹保湿霜' } };

export const tools: ToolRows = {
  海绵: { draws: 'pad', clip: { name: '毛巾擦' } },
  胶带: { is: TapeRoll },
  白胶: tube,
  刮刀: { clip: { name: '刮' } },
  黄胶: tube,
  红胶: tube,
  棕胶: tube,
  双色胶: tube,
};

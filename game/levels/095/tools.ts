import { rubs } from '../../gameform/tools/motions';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { Swab } from './swab';

export const tools: ToolRows = {
  清洁剂: sprayer(),
  刷子: { clip: { name: '清洁刷' }, foam: { name: 'level95Bub', on: 'ticket8' } },
  酒精棉: { clip: { name: '毛巾擦' } },
  棉签: { is: Swab, clip: { name: '刮黑头' }, moves: rubs },
  修复膏: { clip: { name: '毛巾擦' } },
  磨砂: { clip: { name: '磨砂纸' }, moves: rubs },
  抛光刷: { clip: { name: '毛巾擦' } },
  大刷子: { inHand: ['look/logoPig'], clip: { name: '毛巾擦' } },
};

import { PutTool, type PutRow } from '../../gameform/steps/put-tool';
import type { ToolRow } from '../../gameform/tools/tool-row';

export const tools: Readonly<Record<string, ToolRow | PutRow>> = {
  眼瞳夹: { grips: '戴美瞳' },
  /** Blue chalk comes out of his hair. */
  梳子: { clip: { name: '毛巾擦' }, sheds: { name: 'level132Chalk', type: 2, at: [0, -30] } },
  /** A spray that holds. */
  发胶: { clip: { name: '喷雾', fromStart: true }, effect: { name: 'ef_001', at: [44, 0], scale: 0.6 } },
  卸妆巾: { draws: 'tissue', clip: { name: '毛巾擦' } },
  眉笔: { clip: { name: '涂抹保湿霜' } },
  /** His own needs another week. */
  胡子: { is: PutTool },
};

import { PutTool, type PutRow } from '../../gameform/steps/put-tool';
import type { ToolRow } from '../../gameform/tools/tool-row';

export const tools: Readonly<Record<string, ToolRow | PutRow>> = {
  /** With soft tips, for lenses. */
  美瞳夹: { grips: '戴美瞳' },
  卸妆巾: { draws: 'tissue', clip: { name: '毛巾擦' } },
  镊子: {},
  梳子: { clip: { name: '梳子' } },
  旧衣服: { is: PutTool },
  旧头饰: { is: PutTool },
};

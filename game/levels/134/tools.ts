import { PutTool, type PutRow } from '../../gameform/steps/put-tool';
import type { ToolRow } from '../../gameform/tools/tool-row';

/** From home. */
const keepsake: PutRow = { is: PutTool, staysPut: true };

export const tools: Readonly<Record<string, ToolRow | PutRow>> = {
  /** With soft tips, for lenses. */
  美瞳夹: { grips: '戴美瞳' },
  卸妆巾: { draws: 'tissue', clip: { name: '毛巾擦' } },
  镊子: {},
  梳子: { clip: { name: '毛巾擦' } },
  旧衣服: keepsake,
  旧头饰: keepsake,
};

import { PutTool, type PutRow } from '../../gameform/steps/put-tool';
import type { ToolRow } from '../../gameform/tools/tool-row';

/** Let go beside her, it lies there. */
class Keepsake extends PutTool {
  override onHoming(): void {
    this.onInitPos();
    super.onHoming();
  }
}

export const tools: Readonly<Record<string, ToolRow | PutRow>> = {
  /** With soft tips, for lenses. */
  美瞳夹: { grips: '戴美瞳' },
  卸妆巾: { draws: 'tissue', clip: { name: '毛巾擦' } },
  镊子: {},
  梳子: { clip: { name: '毛巾擦' } },
  旧衣服: { is: Keepsake },
  旧头饰: { is: Keepsake },
};

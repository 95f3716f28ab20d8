import { to } from '../../../engine';
import type { Step } from '../../gameform/course/step';
import { rubs } from '../../gameform/tools/motions';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap113 } from './map';

/** Soft things tickle. */
class SoftTool extends WorkTool<levelMap113> {
  protected override work(step: Step): void {
    super.work(step);
    if (this.unfinished(step).some((layer) => this.meets(layer, [0.5, 0.5]))) this.map.tickle();
  }
}

/** Its pump is pressed where it works, and comes up again when it is let go. */
class Pump extends WorkTool {
  protected override work(step: Step): void {
    super.work(step);
    if (this.isAt([step], [0.5, 0.5])) this.press(-9);
  }

  protected override rest(): void {
    super.rest();
    this.press(0);
  }

  private press(y: number): void {
    this.node.need('head/pump').run(to(0.12, { y }));
  }
}

export const tools: ToolRows = {
  沐浴露: { is: Pump, clip: { name: '挤沐浴' } },
  海绵擦: { is: SoftTool, clip: { name: '毛巾擦' }, moves: rubs },
  纸巾: { is: SoftTool, clip: { name: '毛巾擦' } },
  刮毛刀: { clip: { name: '剃毛' } },
  剃毛刀: { clip: { name: '刮刀' } },
  圆针: {},
  棉签: { is: SoftTool, clip: { name: '刮黑头' }, moves: rubs },
  喷雾: sprayer(),
};

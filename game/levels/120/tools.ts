import type { TouchEvent } from '../../../engine';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { WorkTool } from '../../gameform/tools/work-tool';

/** It stands there to be filled: nobody takes it away before it is shut. */
class Shaker extends WorkTool {
  override onTouchStart(event: TouchEvent): void {
    if (this.due.length > 0) super.onTouchStart(event);
  }
}

export const tools: ToolRows = {
  剪刀: {},
  茶勺: { grips: '铲' },
  水壶: { pours: { colour: 0xbfe6ff, tilt: 38, drop: 90, seconds: [0.5, 1.8, 0.5], clip: '倒溶液' } },
  牛奶: { pours: { colour: 0xfffaf0, tilt: 110, drop: 90, seconds: [0.5, 1.8, 0.5], clip: '倒入' } },
  雪克杯: { is: Shaker, clip: { name: '摇晃雪克杯' } },
  雪克杯1: { pours: { colour: 0xdba678, tilt: 76, drop: 120, seconds: [0.5, 2, 0.5], clip: '倒入' } },
};

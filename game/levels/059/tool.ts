import type { Step } from '../../gameform/course/step';
import { WorkTool } from '../../gameform/tools/work-tool';

/** Out of its turn it must not come near the piece at all, unless it worked there last. */
export class level59Item extends WorkTool {
  override get steps(): readonly Step[] {
    return this.map.lastTool === this.node.name && super.steps.length > 0 ? [] : this.allSteps;
  }
}

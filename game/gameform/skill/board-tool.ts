import type { Step } from '../course/step';
import { WorkTool } from '../tools/work-tool';

/** A tool of a workbench: out of its turn it must not touch anything of the part on it. */
export class BoardTool extends WorkTool {
  override get steps(): readonly Step[] {
    return this.due.length > 0 ? [] : this.allSteps;
  }
}

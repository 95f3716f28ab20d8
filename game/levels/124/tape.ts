import { refuse } from '../../gameform/items/feedback';
import type { Step } from '../../gameform/course/step';
import { WorkTool } from '../../gameform/tools/work-tool';

/** A strip of it holds one tuft. Whoever lets go tears off the next one. */
export class Tape extends WorkTool {
  private hasRefused = false;

  override get fillsOneByOne(): boolean {
    return true;
  }

  protected override work(step: Step): void {
    const tuft = this.carried.child('fuzz');
    if (!tuft) {
      this.hasRefused = false;
      super.work(step);
      return;
    }
    const isAtNext = this.unfinished(step).some((one) => one !== tuft && this.meets(one, this.rules.used));
    if (!isAtNext || this.hasRefused) return;
    this.hasRefused = true;
    refuse(tuft);
  }
}

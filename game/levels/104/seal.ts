import { WorkTool } from '../../gameform/tools/work-tool';

/** A heavy stone: until it has done its work, it stays where it is set down. */
export class Seal extends WorkTool {
  override onHoming(): void {
    if (this.due.length > 0) this.onInitPos();
    super.onHoming();
  }
}

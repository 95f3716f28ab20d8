import { clock } from '../../../engine';
import { WorkTool } from '../../gameform/tools/work-tool';

/** Whoever sets off later than so many milliseconds after the towel came gets to the pimple when it is gone again. */
const IN_TIME = 1600;

/** On its way to the pimple it errs on the nose: it only shines when it may touch that as well. */
export class SlenderTool extends WorkTool {
  private coveredAt: number | null = null;

  protected override get isNext(): boolean {
    const { map, node } = this;
    this.coveredAt = map.isWaiting ? (this.coveredAt ?? clock.now()) : null;
    if (this.coveredAt !== null && clock.now() - this.coveredAt > IN_TIME) return false;
    const first = map.dueHere.find((step) => !map.holdsUp(step));
    return super.isNext && (first?.tool === node.name || (first?.harmless?.includes(node.name) ?? false));
  }
}

import type { Node } from '../../../engine';
import type { Step } from '../../gameform/course/step';
import { shownShare } from '../../gameform/tools/layer';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap89 } from './map';

/** What it scrapes out lies in a heap, which grows. */
export class MeatKnife extends WorkTool<levelMap89> {
  /** The heap is large enough: what is left in one half doesn't matter when the other one is clean. */
  override isDone(step: Step): boolean {
    const { parts, progress } = this.map;
    const layers = parts.of(step);
    const leftIn = (layer: Node): number => (progress.isFinished(step, layer) ? 0 : shownShare(layer));
    return layers.reduce((sum, layer) => sum + leftIn(layer), 0) <= (step.left ?? 0) * layers.length;
  }

  protected override work(step: Step): void {
    super.work(step);
    this.map.heapUp(this.map.scraped(step));
  }
}

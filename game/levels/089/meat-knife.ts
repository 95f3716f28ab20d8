import type { Step } from '../../gameform/course/step';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap89 } from './map';

/** What it scrapes out lies in a heap, which grows. */
export class MeatKnife extends WorkTool<levelMap89> {
  protected override work(step: Step): void {
    super.work(step);
    this.map.heapUp(this.map.scraped(step));
  }
}

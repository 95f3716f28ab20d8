import { call, to, wait } from '../../../engine';
import { likeness } from '../../gameform/items/likeness';
import { PutTool } from '../../gameform/steps/put-tool';
import type { levelMap35 } from './map';

/** Let go anywhere else, it is seen in its place for a moment: in murky water, that is easily missed while it is carried. */
export class PumpTool extends PutTool<levelMap35> {
  override onHoming(): void {
    super.onHoming();
    if (!this.levelMap) return;
    for (const place of this.due.flatMap(this.unfinished)) {
      const shade = likeness(place, place.parent!);
      shade.opacity = 0;
      shade.run(
        to(0.2, { opacity: 220 }),
        wait(0.7),
        to(0.4, { opacity: 0 }),
        call(() => shade.destroy()),
      );
    }
  }
}

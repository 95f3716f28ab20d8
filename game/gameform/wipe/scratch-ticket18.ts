import type { Point } from '../../../engine';
import { WipeLayer } from './wipe-layer';

/** Level 18's wipe layer: it takes no touches of its own, and logs how each stroke begins. */
export class Scratch_ticket18 extends WipeLayer {
  protected override draw(point: Point): void {
    if (this.points < 2) console.log('clearMask', this.points === 0 ? [] : [this.last], point, this.points, this.ellipse);
    super.draw(point);
  }
}

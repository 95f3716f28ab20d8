import type { Node } from '../../../engine';
import type { Step } from '../../gameform/course/step';
import { PutTool } from '../../gameform/steps/put-tool';
import type { levelMap117 } from './map';

/** Lenses and lashes: she blinks at each of them. */
export class Eyewear extends PutTool<levelMap117> {
  protected override fill(step: Step, place: Node, from = this.tip.worldPosition): void {
    super.fill(step, place, from);
    this.map.face.lids.blink();
  }
}

/** Hung on one ear, the other one follows by itself. */
export class Earrings extends PutTool<levelMap117> {
  override get fillsOneByOne(): boolean {
    return false;
  }

  protected override fill(step: Step, place: Node, from = this.tip.worldPosition): void {
    for (const ear of [place, ...this.unfinished(step).filter((one) => one !== place)]) super.fill(step, ear, from);
    this.node.active = false;
  }
}

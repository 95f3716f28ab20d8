import { call, wait, type Node, type Point } from '../../../engine';
import type { Step } from '../../gameform/course/step';
import { PutTool } from '../../gameform/steps/put-tool';
import { fade } from '../../gameform/level/moves';
import type { levelMap131 } from './map';

const HOLDS = 0.5;

/** A strip lifts what hangs, and isn't needed any more. */
export class TapeTool extends PutTool<levelMap131> {
  protected override fill(step: Step, place: Node, from?: Point): void {
    super.fill(step, place, from);
    this.map.lift(place.name);
    place.run(
      wait(HOLDS),
      call(() => fade(place)),
    );
  }
}

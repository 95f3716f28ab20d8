import { call, wait, type Node, type Point } from '../../../engine';
import type { Step } from '../../gameform/course/step';
import { PutTool } from '../../gameform/steps/put-tool';
import { fade } from '../../gameform/level/moves';
import type { ToolRules } from '../../gameform/tools/tool-row';
import type { levelMap131 } from './map';

const HOLDS = 0.5;
/** Strips lie askew, and a box as low as a strip is hard to hit with a thumb. */
const REACH = 55;

/** A strip lifts what hangs, and isn't needed any more. */
export class TapeTool extends PutTool<levelMap131> {
  override meets(place: Node, shares: ToolRules['near']): boolean {
    const [at, there] = [this.tip.worldPosition, place.worldPosition];
    return super.meets(place, shares) || Math.hypot(at.x - there.x, at.y - there.y) < REACH;
  }

  protected override fill(step: Step, place: Node, from?: Point): void {
    super.fill(step, place, from);
    this.map.lift(place.name);
    place.run(
      wait(HOLDS),
      call(() => fade(place)),
    );
  }
}

import { backOut, by, to, type Node, type Point } from '../../../engine';
import { Lite } from '../../core/lite';
import { flyOff } from '../../gameform/care/fly-off';
import type { Step } from '../../gameform/course/step';
import { lookFor } from '../../gameform/tools/look-for';
import { WorkTool } from '../../gameform/tools/work-tool';

const GRIP_SECONDS = 0.1;
const COMES = 26;

/** They pull as long as the hand moves. Held still, they only hold. With the nail out, they go home. */
export class Pliers extends WorkTool {
  private lastMove: Point | null = null;

  protected override work(step: Step): void {
    if (this.finger === this.lastMove) return;
    this.lastMove = this.finger;
    super.work(step);
    if (this.map.progress.isDone(step)) this.onTouchEnd();
  }
}

/** The nail comes a little, and then all at once. */
export function pull(grip: Node, pliers: Node): void {
  const hoof = grip.parent!;
  const nail = hoof.find('钉子')!;
  Lite.audio?.playAudio('拔钉子');
  lookFor(GRIP_SECONDS, pliers, 'texture/钳子2', 'texture/钳子1');
  if (hoof.child(grip.name) === grip) {
    nail.run(by(0.25, { y: COMES }, backOut), to(0.08, { angle: 9 }), to(0.08, { angle: -7 }), to(0.08, { angle: 4 }));
    return;
  }
  nail.active = false;
  nail.moveInto(hoof);
  flyOff(nail, 150);
}

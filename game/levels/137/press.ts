import { anyOf, clock, Particles } from '../../../engine';
import { Lite } from '../../core/lite';
import type { Step } from '../../gameform/course/step';
import { WorkTool } from '../../gameform/tools/work-tool';

const PAUSE = 3000;

/** Whatever it is pressed onto, somebody has to laugh. */
export class Press extends WorkTool {
  private laughed = 0;

  protected override work(step: Step): void {
    super.work(step);
    const now = clock.now();
    if (now - this.laughed < PAUSE || !this.map.parts.of(step).some((layer) => this.meets(layer, this.rules.used))) return;
    this.laughed = now;
    Lite.audio?.playAudio('贱笑');
    this.node
      .need('faces')
      .getComponent(Particles)!
      .burst(anyOf([1, 2]));
  }
}

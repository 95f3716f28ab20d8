import { by, hide, to, together, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import type { Step } from '../../gameform/course/step';
import { follow } from '../../gameform/items/feedback';
import { level61Item } from './item';

/** They take one lump at a time, which is out once it has left its bed. */
export class level61Item6 extends level61Item {
  private lump: Node | null = null;

  protected override get goals(): readonly Node[] {
    return this.lump ? [] : super.goals;
  }

  protected override work(step: Step): void {
    const { lump } = this;
    if (!lump) this.take(this.unfinished(step).find((one) => this.meets(one, [0.5, 0.5])));
    else if (!this.meets(this.map.rubbishNode, [0.5, 0.5])) this.bringOut(step, lump);
  }

  /** One that was let go too early stays in them. */
  protected override judge(): void {}

  private take(lump: Node | undefined): void {
    if (!lump) return;
    Lite.audio?.playAudio('镊子夹');
    this.lump = lump;
    follow(lump, () => {
      lump.moveInto(this.tip);
      lump.position = { x: 0, y: 0 };
    });
  }

  private bringOut(step: Step, lump: Node): void {
    this.lump = null;
    lump.moveInto(this.map.view);
    lump.run(together(by(0.5, { y: 60, angle: 40 }), to(0.5, { opacity: 0 })), hide);
    this.map.progress.finish(step, lump);
    if (this.unfinished(step).length === 0) this.report(step);
  }
}

import type { Node, TouchEvent } from '../../../engine';
import type { Step } from '../../gameform/course/step';
import { callOut, unfold } from '../../gameform/items/feedback';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap89 } from './map';

/** It fills with what it scrapes off, and empties over the bowl. All is done when the last spoonful is there, too. */
export class RoeSpoon extends WorkTool<levelMap89> {
  private get load(): Node {
    return this.node.need('load');
  }

  protected override get goals(): readonly Node[] {
    const goals = super.goals;
    return goals.length > 0 || !this.load.active ? goals : [this.map.bowl];
  }

  protected override work(step: Step): void {
    const { map } = this;
    const before = map.scraped(step);
    super.work(step);
    if (map.scraped(step) > before) this.fill();
    else this.empty();
  }

  /** A quick hand has come from the shell to the bowl at one go, and lets go there. */
  override onTouchEnd(event?: TouchEvent): void {
    if (this.isHeld) this.empty();
    super.onTouchEnd(event);
  }

  override report(step: Step): void {
    if (this.load.active) callOut(this.map.bowl);
    else super.report(step);
  }

  private empty(): void {
    const { load, map } = this;
    const [step] = this.due;
    if (!step || !load.active || !this.meets(map.bowl, this.rules.used)) return;
    load.active = false;
    map.serveRoe(map.scraped(step));
  }

  private fill(): void {
    const { load } = this;
    if (load.active) return;
    load.active = true;
    unfold(load, 0.2);
  }
}

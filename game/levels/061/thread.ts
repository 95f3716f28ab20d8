import type { Point, TouchEvent } from '../../../engine';
import type { Step } from '../../gameform/course/step';
import { follow, land } from '../../gameform/items/feedback';
import type { RowData } from '../../gameform/tools/row-tool';
import { WorkTool } from '../../gameform/tools/work-tool';
import { earHoleAnim } from './ear-hole';

/** Its case stays where it lies: the finger draws out the end of the thread, and lets go of it over a hole. */
export class level61Item1 extends WorkTool {
  private endAtRest: Point = { x: 0, y: 0 };
  /** Holes through which it has gone. */
  private cleaned = 0;

  override setData(data: RowData): void {
    super.setData(data);
    this.endAtRest = this.tip.position;
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (this.isHeld) follow(this.tip, () => this.drawTo(event.location));
  }

  override onTouchMove({ location }: TouchEvent): void {
    if (this.isHeld && !this.isFrozen) this.drawTo(location);
  }

  protected override rest(): void {
    super.rest();
    land(this.tip, () => (this.tip.position = this.endAtRest));
  }

  protected override judge(step: Step): void {
    const hole = this.unfinished(step).find((one) => one.holds(this.workedAt));
    if (!hole) return;
    this.map.progress.finish(step, hole);
    hole.getComponent(earHoleAnim)!.onStartAnim(() => {
      this.cleaned += 1;
      if (this.cleaned === this.map.parts.of(step).length) this.report(step);
    });
  }

  private drawTo(location: Point): void {
    this.workedAt = location;
    this.tip.position = this.node.toLocal(location);
  }
}

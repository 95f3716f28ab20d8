import type { Node, Point, TouchEvent } from '../../../engine';
import type { Step } from '../../gameform/course/step';
import { follow, land } from '../../gameform/items/feedback';
import type { RowData } from '../../gameform/tools/row-tool';
import { WorkTool } from '../../gameform/tools/work-tool';
import { earHoleAnim } from './ear-hole';

/** Held over a hole for so long, the thread slips in by itself. */
const STAY_SECONDS = 0.35;

/** Its case stays where it lies: the finger draws out the end of the thread, and lets go of it over a hole. */
export class level61Item1 extends WorkTool {
  private endAtRest: Point = { x: 0, y: 0 };
  /** Holes through which it has gone. */
  private cleaned = 0;
  /** Where the end of the thread is now. */
  private over: Node | null = null;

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
    this.pass(null);
    land(this.tip, () => (this.tip.position = this.endAtRest));
  }

  protected override judge(step: Step): void {
    const hole = this.holeIn(step);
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
    this.pass(this.due.map((step) => this.holeIn(step)).find(Boolean) ?? null);
  }

  private holeIn(step: Step): Node | undefined {
    return this.unfinished(step).find((one) => one.holds(this.workedAt));
  }

  private pass(hole: Node | null): void {
    if (hole === this.over) return;
    this.over = hole;
    this.unschedule(this.slipIn);
    if (hole) this.scheduleOnce(this.slipIn, STAY_SECONDS);
  }

  private readonly slipIn = (): void => this.onTouchEnd();
}

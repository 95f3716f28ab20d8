import type { Node, TouchEvent } from '../../../engine';
import { pointInPolygon } from '../../core/common/geometry';
import { throb } from '../../gameform/items/feedback';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap61 } from './map';
import { snailOutline } from './places';

/** A thread goes into the hole where it is let go: each one wants its own, and throbs when the thread is above it. */
export class Thread extends WorkTool<levelMap61> {
  private above: Node | null = null;

  protected override work(): void {
    const hole = this.goals.find((one) => this.meets(one, [0.5, 0.5])) ?? null;
    if (hole && hole !== this.above) throb(hole);
    this.above = hole;
  }

  /** Nothing is clean yet where it only passes. */
  protected override getsTo(): boolean {
    return false;
  }

  override get fillsOneByOne(): boolean {
    return true;
  }
}

/** Inside the ear it must not wake the snail. */
export class level61Item extends WorkTool<levelMap61> {
  override onItemMove(event: TouchEvent): void {
    const { cochleaNode } = this.map;
    if (cochleaNode.awake && !this.isEarly && pointInPolygon(cochleaNode.toLocal(this.workPoint), snailOutline)) {
      this.map.wakeSnail();
      this.err();
    } else super.onItemMove(event);
  }
}

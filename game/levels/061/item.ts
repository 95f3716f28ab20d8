import type { TouchEvent } from '../../../engine';
import { pointInPolygon } from '../../core/common/geometry';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap61 } from './map';
import { snailOutline } from './places';

/** A thread goes into the hole where it is let go: each one wants its own. */
export class Thread extends WorkTool<levelMap61> {
  protected override work(): void {}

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

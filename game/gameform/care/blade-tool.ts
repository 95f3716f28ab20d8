import type { Node, TouchEvent } from '../../../engine';
import type { courseMap } from '../course/course-map';
import type { ToolRow } from '../tools/tool-row';
import { WorkTool } from '../tools/work-tool';

export interface BladeRow extends ToolRow {
  /** Its edge must not come to children of these names: so much of their size to either side of their middle. */
  spares: { names: readonly string[]; share: number; butOn?: string };
}

/** A blade that can hurt. Then it goes home, and costs a wrong action unless the time is up. */
export class BladeTool extends WorkTool<courseMap, BladeRow> {
  override onItemMove(event: TouchEvent): void {
    super.onItemMove(event);
    if (!this.isHeld || !this.hurt()) return;
    if (this.map.countdownNum === 0) this.onTouchEnd();
    else this.err();
  }

  private hurt(): Node | undefined {
    const { names, share, butOn } = this.row.spares;
    const { children } = this.map.roleNode;
    const isAt = (place: (typeof children)[number], tipShare: number, placeShare: number) =>
      this.meets(place, [tipShare, placeShare], placeShare);
    if (children.some(({ name }, index) => name === butOn && isAt(children[index]!, 0.5, 0.5))) return undefined;
    return children.find((place) => names.includes(place.name) && isAt(place, 0, share));
  }
}

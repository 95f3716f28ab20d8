import { clock, type Node, type TouchEvent } from '../../../engine';
import type { courseMap } from '../course/course-map';
import { throb } from '../items/feedback';
import type { ToolRow } from '../tools/tool-row';
import { WorkTool } from '../tools/work-tool';

export interface BladeRow extends ToolRow {
  /** Its edge must not come to children of these names: so much of their size to either side of their middle. */
  spares: { names: readonly string[]; share: number; butOn?: string };
}

/** What it must spare throbs before the blade is there: from so many times as far, and so often. */
const WARNS = { far: 4, every: 900 };

/** A blade that can hurt. Then it goes home, and costs a wrong action unless the time is up. */
export class BladeTool extends WorkTool<courseMap, BladeRow> {
  private warnedAt = 0;

  /** One sees from the start what hurts. */
  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (this.isHeld && this.due.length > 0) this.tender.forEach((spot) => this.showPain(spot));
  }

  override onItemMove(event: TouchEvent): void {
    super.onItemMove(event);
    if (!this.isHeld) return;
    this.warn();
    if (!this.hurt()) return;
    if (this.map.countdownNum === 0) this.onTouchEnd();
    else this.err();
  }

  /** Nobody is shown the way to where it hurts. */
  override showWay(): void {
    for (const layer of this.goals) {
      if (!layer.coverage) continue;
      layer.coverage.spared = this.tender.map(({ worldPosition, width, height }) => {
        const { x, y } = layer.toLocal(worldPosition);
        return { x: x - width / 2, y: y - height / 2, width, height };
      });
    }
    super.showWay();
  }

  /** Small ones, that lie in the midst of its work. */
  private get tender(): readonly Node[] {
    const { names, butOn } = this.row.spares;
    return butOn ? [] : this.map.roleNode.children.filter(({ name }) => names.includes(name));
  }

  private warn(): void {
    const now = clock.now();
    if (now - this.warnedAt < WARNS.every) return;
    const far = this.row.spares.share * WARNS.far;
    const near = this.tender.find((spot) => this.meets(spot, [0, far], far));
    if (!near) return;
    this.warnedAt = now;
    this.showPain(near);
  }

  /** With whatever lies on it. */
  private showPain({ x, y }: Node): void {
    for (const one of this.map.roleNode.children) if (one.active && one.x === x && one.y === y) throb(one);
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

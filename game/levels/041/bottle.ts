import type { TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import type { courseMap } from '../../gameform/course/course-map';
import { lookFor } from '../../gameform/tools/look-for';
import type { ToolRow } from '../../gameform/tools/tool-row';
import { WorkTool } from '../../gameform/tools/work-tool';

export interface BottleRow extends ToolRow {
  /** Its pictures: pressed, and not. */
  shows: readonly [pressed: string, usual: string];
  /** Which drop falls out of it. */
  drop: number;
}

const PRESSED_SECONDS = 0.1;
const SQUEEZE_SECONDS = 0.5;
/** Where it is over the cat, as the cat sees it. */
const OVER = { halfWidth: 110, from: 0, to: 430 };

/** Gives one dollop each time it is taken, and goes home by itself. */
export class Bottle extends WorkTool<courseMap, BottleRow> {
  private isFull = false;
  /** Until it has been squeezed, it is deaf to touches. */
  private isSqueezed = false;

  override onTouchStart(event: TouchEvent): void {
    if (this.isSqueezed) return;
    super.onTouchStart(event);
    this.isFull = this.isHeld;
  }

  override onTouchMove(event: TouchEvent): void {
    if (!this.isSqueezed) super.onTouchMove(event);
  }

  override onTouchEnd(event?: TouchEvent): void {
    if (!this.isSqueezed) super.onTouchEnd(event);
  }

  override onItemMove(_event: TouchEvent): void {
    const { x, y } = this.map.roleNode.toLocal(this.tip.worldPosition);
    if (this.isFull && Math.abs(x) < OVER.halfWidth && y > OVER.from && y < OVER.to) this.squeeze();
  }

  private squeeze(): void {
    const { shows, drop } = this.row;
    const { view, roleNode } = this.map;
    this.isFull = false;
    this.isSqueezed = true;
    Lite.audio?.playAudio('挤沐浴');
    Lite.entity.showEntity('level41Goods', view, { ...view.toLocal(this.tip.worldPosition), type: drop, catJoo: roleNode });
    lookFor(PRESSED_SECONDS, this.node, ...shows);
    this.answerFor();
    this.scheduleOnce(() => {
      this.isSqueezed = false;
      this.onTouchEnd();
    }, SQUEEZE_SECONDS);
  }

  /** More than enough does no harm, as long as it has not been rubbed in. */
  private answerFor(): void {
    const { progress } = this.map;
    const [step] = this.due;
    const isMore = this.steps.some((own) => progress.isDone(own) && progress.due.includes(progress.next(own)!));
    if (step) this.report(step);
    else if (!isMore && this.map.roleNode.active) this.map.onErrorGameOver();
  }
}

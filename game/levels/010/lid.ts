import { call, to, type Point, type TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { Cover } from '../../gameform/items/cover';
import { nudge } from '../../gameform/items/feedback';

/** Beyond its own width, so that all of the case is free. */
const MARGIN = 230;
/** Pulled so far, or pushed back so far over the case, it goes on by itself. */
const NUDGE = 50;
const UNITS_PER_SECOND = 1000;

/** The glass side of the case: it slides off to the left, and back. */
export class caseLidNode extends Cover {
  /** Of the node whose count it feeds: a case that stands open is not done. */
  data = { uuid: '' };
  mMaxX = 0;
  mMinX = 0;
  /** Where the finger holds it. */
  mOffset = 0;

  override onLoad(): void {
    const { node } = this;
    node.isDraggable = true;
    node.events.on('touchstart', this.onClickCaseLid, this);
    node.events.on(['touchend', 'touchcancel'], this.onClickCaseLidEnd, this);
  }

  override start(): void {
    const { x, width } = this.node;
    this.mMaxX = x;
    this.mMinX = x - width - MARGIN;
  }

  setData(data: { uuid: string }): void {
    this.data = data;
  }

  onClickCaseLid({ location }: TouchEvent): void {
    if (this.isFrozen) return;
    const { node } = this;
    node.stopActions();
    this.mOffset = this.placeOf(location) - node.x;
    Lite.audio?.playAudio('拖动音效');
    node.events.on('touchmove', this.onCaseLidMove, this);
  }

  onCaseLidMove({ location }: TouchEvent): void {
    if (this.isFrozen) return;
    this.node.x = Math.min(this.mMaxX, Math.max(this.mMinX, this.placeOf(location) - this.mOffset));
  }

  onClickCaseLidEnd(): void {
    const { node, mMaxX, mMinX, isOpen } = this;
    node.events.off('touchmove', this.onCaseLidMove, this);
    if (this.isFrozen) return;
    if (isOpen && node.x > mMaxX - node.width + NUDGE) this.slide(mMaxX, false);
    else if (!isOpen && node.x < mMaxX - NUDGE) this.slide(mMinX, true);
    else this.beckon();
  }

  /** Which way it wants to be pulled. */
  beckon(): void {
    nudge(this.node, this.isOpen ? NUDGE : -NUDGE);
  }

  private slide(x: number, opens: boolean): void {
    const { node } = this;
    node.run(
      to(Math.abs(node.x - x) / UNITS_PER_SECOND, { x }),
      call(() => {
        this.isOpen = opens;
        events.send(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, { isAdd: !opens, uuid: this.data.uuid });
      }),
    );
  }

  private placeOf(location: Point): number {
    return this.node.parent!.toLocal(location).x;
  }

  private get isFrozen(): boolean {
    return Lite.myGame.isLevelOver;
  }
}

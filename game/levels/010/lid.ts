import { call, to, type Point, type TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { Cover } from '../../gameform/items/cover';

/** Beyond its own width, so that all of the case is free. */
const MARGIN = 230;
/** Moved so far, it goes on by itself, whichever way: its handle points to both. */
const NUDGE = 50;
/** A finger that only taps still moves so far. */
const TREMBLE = 14;
const UNITS_PER_SECOND = 1000;

/** The glass side of the case: it slides off to the left, and back. */
export class caseLidNode extends Cover {
  /** Of the node whose count it feeds: a case that stands open is not done. */
  data = { uuid: '' };
  mMaxX = 0;
  mMinX = 0;
  /** Where the finger holds it, and took hold of it. */
  mOffset = 0;
  private from = 0;

  override onLoad(): void {
    const { node } = this;
    node.isDraggable = true;
    node.events.on('touchstart', this.onClickCaseLid, this);
    node.events.on('touchend', this.onClickCaseLidEnd, this);
    node.events.on('touchcancel', this.onClickCaseLidEnd, this);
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
    this.from = this.placeOf(location);
    this.mOffset = this.from - node.x;
    Lite.audio?.playAudio('拖动音效');
    node.events.on('touchmove', this.onCaseLidMove, this);
  }

  onCaseLidMove({ location }: TouchEvent): void {
    if (this.isFrozen) return;
    this.node.x = Math.min(this.mMaxX, Math.max(this.mMinX, this.placeOf(location) - this.mOffset));
  }

  onClickCaseLidEnd({ location }: TouchEvent): void {
    const { node, mMaxX, mMinX, isOpen } = this;
    node.events.off('touchmove', this.onCaseLidMove, this);
    if (this.isFrozen) return;
    const way = Math.abs(this.placeOf(location) - this.from);
    const isMoved = isOpen ? node.x > mMaxX - node.width + NUDGE : way > NUDGE;
    if (way < TREMBLE || isMoved) this.slide(isOpen ? mMaxX : mMinX, !isOpen);
    else node.run(to(0.15, { x: isOpen ? mMinX : mMaxX }));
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

import { Component, sineInOut, to, type Node, type Point, type TouchEvent } from '../../../engine';
import { land } from '../../gameform/items/feedback';
import { bringIntoReach } from '../../gameform/items/reach';

/** How far the room moves. */
export const WAY = 300;
export const SLIDE_SECONDS = 0.5;
/** A finger that goes less far has swiped nothing. */
const SWIPE = 100;

/** A room wider than the screen: a swipe over whatever isn't dragged shows its other end. */
export class WideView extends Component {
  view!: Node;
  /** Shows the way until somebody has found it. */
  sign!: Node;
  /** What lies about is never left behind at the other end. */
  showItemNode!: Node;
  /** The right end is shown. */
  isAway = false;
  isSliding = false;
  private from: Point | null = null;

  override onLoad(): void {
    const { node } = this;
    node.isBackground = true;
    node.touchShape = () => true;
    node.events.on('touchstart', this.onTouchStart, this);
    node.events.on(['touchend', 'touchcancel'], this.onTouchEnd, this);
  }

  moveLeft(): void {
    this.slide(true);
  }

  moveOrig(): void {
    this.slide(false);
  }

  /** The screen has another shape. */
  fit(): void {
    this.view.x = this.place;
  }

  private get place(): number {
    return this.isAway ? -WAY * this.view.scale : 0;
  }

  private slide(isAway: boolean): void {
    this.isAway = isAway;
    this.isSliding = true;
    this.sign.active = false;
    this.scheduleOnce(() => this.arrive(), SLIDE_SECONDS);
    this.view.run(to(SLIDE_SECONDS, { x: this.place }, sineInOut));
  }

  private arrive(): void {
    this.isSliding = false;
    for (const thing of this.showItemNode.children) if (!thing.tss!.isPutOver) land(thing, () => bringIntoReach(thing, this.view));
  }

  private onTouchStart({ location }: TouchEvent): void {
    this.from = location;
  }

  /** What is dragged keeps its touches to itself, at least the first of them. */
  private onTouchEnd({ location }: TouchEvent): void {
    const way = this.from ? location.x - this.from.x : 0;
    this.from = null;
    if (this.isSliding) return;
    if (way < -SWIPE) this.moveLeft();
    else if (way > SWIPE) this.moveOrig();
  }
}
